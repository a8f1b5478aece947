import { InputCheck } from "@/Components/Other/InputCheck";
import { Widget } from "@/Engine/Layout/Widget";
import { engine } from "@/Engine/Running";
import { Node } from "@/Engine/Scene/Node";

/** Notices when the player rests. The watcher lies over everything and lets every touch through. */
export function watchFingers(): void {
	const watcher = new Node("InputCheck");
	watcher.order = 2;
	watcher.addComponent(Widget).cover();
	watcher.addComponent(InputCheck);
	watcher.setParent(engine.scene.canvas);
}
