import { stored } from "../Prefab/stored";
import { Component } from "../Scene/Component";
import type { Node } from "../Scene/Node";
import type { NodeEvent } from "../Scene/NodeEvent";
import { localBox, toLocal } from "../Scene/Space";
import type { PrefabCall } from "./PrefabCall";

/**
 * Lets the player drag a handle along the component's node. The progress is 0 at the left end and 1 at the right end.
 */
export class Slider extends Component {
	@stored handle: Node | null = null;
	@stored slid: PrefabCall[] = [];
	private part = 0;

	override onEnable(): void {
		this.node.on("touch-start", this.slide, this);
		this.node.on("touch-move", this.slide, this);
		this.showHandle();
	}

	override onDisable(): void {
		this.node.targetOff(this);
	}

	@stored get progress(): number {
		return this.part;
	}

	/** Changes the progress without emitting "slide". Only input by the player emits this event. */
	set progress(value: number) {
		this.part = Math.min(1, Math.max(0, value || 0));
		this.showHandle();
	}

	private slide(event: NodeEvent): void {
		const { x, width } = localBox(this.node);
		this.progress = (toLocal(this.node, event.location).x - x) / width;
		this.node.emit("slide");
		for (const call of this.slid) call.run(this);
	}

	private showHandle(): void {
		if (!this.handle || !this.node) return;

		const { x, width } = localBox(this.node);
		this.handle.x = x + width * this.part;
	}
}
