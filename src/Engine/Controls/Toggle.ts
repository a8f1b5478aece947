import { stored } from "../Prefab/stored";
import { Component } from "../Scene/Component";
import type { Node } from "../Scene/Node";
import type { PrefabCall } from "./PrefabCall";
import { ToggleGroup } from "./ToggleGroup";

/** A tick that a tap sets and takes away. In a group a tap only ever sets it. */
export class Toggle extends Component {
	/** Shown while it is on. */
	@stored tick: Node | null = null;
	@stored toggled: PrefabCall[] = [];
	private isTicked = false;

	override onEnable(): void {
		this.node.on("touch-end", this.tap, this);
		this.showTick();
	}

	override onDisable(): void {
		this.node.targetOff(this);
	}

	@stored get isOn(): boolean {
		return this.isTicked;
	}

	/** By code, so nobody is told. */
	set isOn(value: boolean) {
		if (value === this.isTicked) return;

		this.isTicked = value;
		this.showTick();
		if (value) this.group?.chose(this);
	}

	private tap(): void {
		this.isOn = this.group ? true : !this.isTicked;
		this.node.emit("toggle");
		for (const call of this.toggled) call.run(this);
	}

	private showTick(): void {
		if (this.tick) this.tick.active = this.isTicked;
	}

	private get group(): ToggleGroup | null {
		return this.node?.parent?.getComponent(ToggleGroup) ?? null;
	}
}
