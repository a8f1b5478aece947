import { stored } from "../Prefab/stored";
import { Component } from "../Scene/Component";
import type { Node } from "../Scene/Node";
import type { PrefabCall } from "./PrefabCall";
import { ToggleGroup } from "./ToggleGroup";

/** Check box that the player switches on and off with a tap. In a `ToggleGroup`, a tap cannot switch the toggle off. */
export class Toggle extends Component {
	/** Node that is visible while the toggle is on. */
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

	/** Switches the toggle on or off without emitting "toggle". Only a tap emits this event. */
	set isOn(value: boolean) {
		if (value === this.isTicked) return;

		this.isTicked = value;
		this.showTick();
		if (value) this.group?.switchOffOthers(this);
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
