import { InputCheck } from "@/Components/Other/InputCheck";
import { Widget } from "@/Engine/Layout/Widget";
import { engine } from "@/Engine/Running";
import { Node } from "@/Engine/Scene/Node";

/**
 * Adds a node over the whole screen that measures how long the player has not touched the screen. The node does not
 * block any touches.
 */
export function watchFingers(): void {
	const watcher = new Node("InputCheck");
	watcher.order = 2;
	watcher.addComponent(Widget).cover();
	watcher.addComponent(InputCheck);
	watcher.setParent(engine.scene.canvas);
}
