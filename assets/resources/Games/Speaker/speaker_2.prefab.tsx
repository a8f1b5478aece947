/*
 * Supplies speaker 2 without mirroring, unlike the prefab of speaker 1.
 */
import { Speaker } from "@/Components/Pieces/Speaker";

export default <Speaker id={2} />;
