import type { Node } from "@/Engine/Scene/Node";
import { tween } from "@/Engine/Tween/Tween";

const [HEIGHT, SECONDS] = [1.6, 0.18];

/** The stamp on something that the player has just earned falls to its place. */
export function dropStamp(stamp: Node): void {
	const { scaleX: scale } = stamp;
	stamp.setScale(scale * HEIGHT);
	tween(stamp).to(SECONDS, { scale }).start();
}
