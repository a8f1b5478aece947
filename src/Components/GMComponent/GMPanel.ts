import { EditBox } from "@/Engine/Controls/EditBox";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { InputMode } from "@/Engine/Platform/TextInput";
import { clone } from "@/Engine/Prefab/clone";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import { Label } from "@/Engine/Text/Label";

export interface GMCommand {
	name: string;
	/**
	 * Kind of value that the developer types in. "number" opens a keyboard with digits. Undefined if the command needs no
	 * value.
	 */
	valueType?: string;
	func: (text: string) => void;
}

export interface GMCommandConfig {
	cmds?: readonly GMCommand[];
}

/** Panel with a button for each developer command. Some commands also have a text field for a value. */
export class GMPanel extends Component {
	/** Template of the rows, with child nodes named "Label", "EditBox" and "Button". */
	@stored CMDItem: Node | null = null;
	@stored BG: Sprite | null = null;
	@stored Content: Node | null = null;
	@stored Button_Open: Node | null = null;
	@stored Button_Close: Node | null = null;
	@stored Button_Destroy: Node | null = null;

	/** Listens for taps on the buttons. Runs again after `TakeBody` has set the buttons. */
	override onEnable(): void {
		this.Button_Open?.on("touch-end", this.ClickUpOpen, this);
		this.Button_Close?.on("touch-end", this.ClickUpClose, this);
		this.Button_Destroy?.on("touch-end", this.ClickUpDestroy, this);
	}

	override onDisable(): void {
		for (const button of [this.Button_Open, this.Button_Close, this.Button_Destroy]) button?.targetOff(this);
	}

	/** Adds the content `body` to an empty panel. Finds the buttons and the list inside `body` by their node names. */
	TakeBody(body: Node): void {
		const partCalled = (name: string) => [...body.subtree()].find((node) => node.name === name) ?? null;
		this.enabled = false;
		this.BG = body.getComponent(Sprite);
		for (const name of ["CMDItem", "Content", "Button_Close", "Button_Destroy"] as const) this[name] = partCalled(name);
		this.enabled = true;
		body.setParent(this.node);
	}

	ClickUpOpen(): void {
		this.showBody(true);
	}

	ClickUpClose(): void {
		this.showBody(false);
	}

	/** Hides the panel, but does not destroy it. */
	ClickUpDestroy(): void {
		this.node.active = false;
	}

	CreateCMD(config?: GMCommandConfig): void {
		for (const command of config?.cmds ?? []) this.addRow(command);
	}

	private showBody(isShown: boolean): void {
		if (this.BG) this.BG.node.active = isShown;
		if (this.Button_Open) this.Button_Open.active = !isShown;
	}

	private addRow({ name, valueType, func }: GMCommand): void {
		if (!this.CMDItem) return;

		const row = clone(this.CMDItem);
		const label = row.find("Label")?.getComponent(Label);
		const box = row.find("EditBox")?.getComponent(EditBox);
		if (label) label.text = name;
		if (box) {
			box.node.active = valueType !== undefined;
			box.mode = valueType === "number" ? InputMode.phoneNumber : InputMode.any;
		}
		row.find("Button")?.on("touch-end", () => func(box?.text ?? ""), this);
		row.setParent(this.Content);
		row.active = true;
	}
}
