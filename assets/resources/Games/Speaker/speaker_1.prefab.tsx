import { Speaker } from "@/Components/Pieces/Speaker";

/** Mirrored, because this character speaks on the left side of a dialogue and must look to the right. */
export default <Speaker id={1} scaleX={-1} />;
