import { Speaker } from "@/Components/Pieces/Speaker";

/** Stands on the left and looks at what he says. */
export default <Speaker id={1} scaleX={-1} />;
