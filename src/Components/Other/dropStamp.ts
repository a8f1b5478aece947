import type { Node } from "@/Engine/Scene/Node";
import { tween } from "@/Engine/Tween/Tween";

const [START_SCALE, SECONDS] = [1.6, 0.18];

/**
 * Shrinks a stamp to its normal size, as if it fell on the paper. Used when the player has just earned or bought
 * something.
 */
export function dropStamp(stamp: Node): void {
	const { scaleX: scale } = stamp;
	stamp.setScale(scale * START_SCALE);
	tween(stamp).to(SECONDS, { scale }).start();
}
