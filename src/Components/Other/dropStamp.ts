import type { Node } from "@/Engine/Scene/Node";
import { tween } from "@/Engine/Tween/Tween";

const [START_SCALE, SECONDS] = [1.6, 0.18];

/** Enlarges a stamp and shrinks it back to its old size, as if the stamp fell on the paper. */
export function dropStamp(stamp: Node): void {
	const { scaleX: scale } = stamp;
	stamp.setScale(scale * START_SCALE);
	tween(stamp).to(SECONDS, { scale }).start();
}
