import { InputMode } from "../Platform/TextInput";
import { stored } from "../Prefab/stored";
import { engine } from "../Running";
import { Component } from "../Scene/Component";
import { boxInWorld } from "../Scene/Space";
import type { Label } from "../Text/Label";
import type { PrefabCall } from "./PrefabCall";

/** Text field that the player fills in with the device's keyboard. */
export class EditBox extends Component {
	@stored label: Label | null = null;
	/** Label that is visible while the text is empty. */
	@stored placeholder: Label | null = null;
	@stored mode = InputMode.any;
	/** Largest number of characters that the player can type. */
	@stored maxLength = 100;
	@stored ended: PrefabCall[] = [];
	private written = "";

	override onEnable(): void {
		this.node.on("touch-end", this.edit, this);
		this.showText();
	}

	override onDisable(): void {
		this.node.targetOff(this);
	}

	@stored get text(): string {
		return this.written;
	}

	/** Changes the text without emitting "editing-ended". Only input by the player emits this event. */
	set text(text: string) {
		this.written = text;
		this.showText();
	}

	private async edit(): Promise<void> {
		const { text, mode, maxLength } = this;
		const typed = await engine.platform.keyboard.edit({ text, mode, maxLength, box: boxInWorld(this.node) });
		if (!this.isValid) return;

		this.text = typed;
		this.node.emit("editing-ended");
		for (const call of this.ended) call.run(this);
	}

	private showText(): void {
		if (this.label) this.label.text = this.written;
		if (this.placeholder) this.placeholder.node.active = this.written === "";
	}
}
