import { InputCheck } from "@/Components/Other/InputCheck";
import { Widget } from "@/Engine/Layout/Widget";
import { engine } from "@/Engine/Running";
import { Node } from "@/Engine/Scene/Node";

/** Adds a node that measures the time since the player's last touch. The node blocks no touches. */
export function addInputCheck(): void {
	const node = new Node("InputCheck");
	node.order = 2;
	node.addComponent(Widget).cover();
	node.addComponent(InputCheck);
	node.setParent(engine.scene.canvas);
}
