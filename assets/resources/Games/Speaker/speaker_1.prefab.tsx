import { Speaker } from "@/Components/Pieces/Speaker";

/** Mirrored, because this character stands on the left and must look at the text on the right. */
export default <Speaker id={1} scaleX={-1} />;
