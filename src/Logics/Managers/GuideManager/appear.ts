import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";
import { tween } from "@/Engine/Tween/Tween";

/** Fades a node in. Returns before the animation is over. */
export function appear(node: Node): void {
	engine.tweens.stopAllOf(node);
	node.opacity = 0;
	tween(node).to(0.15, { opacity: 255 }).start();
}
