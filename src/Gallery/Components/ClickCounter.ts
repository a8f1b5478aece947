/*
 * On start, the component collects the buttons below its node once and listens to their clicks, so
 * buttons added later are not counted. The toggle affects them only from its first "toggle" event
 * on.
 */
import { Button } from "@/Components/Button/Button";
import type { Toggle } from "@/Engine/Controls/Toggle";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Label } from "@/Engine/Text/Label";

/** Counts the clicks on all buttons inside its node. A toggle enables and disables the buttons. */
export class ClickCounter extends Component {
	@stored label: Label | null = null;
	@stored canPress: Toggle | null = null;
	private clicks = 0;

	override start(): void {
		const buttons = this.node.getComponentsInChildren(Button);
		for (const button of buttons) button.on("click", () => this.count());
		this.canPress?.node.on("toggle", () => {
			for (const button of buttons) button.Interactable = this.canPress?.isOn ?? true;
		});
	}

	private count(): void {
		// The increment is inside the condition, so clicks without a label do not count.
		if (this.label) this.label.text = `点击 ${++this.clicks} 次`;
	}
}
