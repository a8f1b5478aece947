import { stored } from "../Prefab/stored";
import { Component } from "../Scene/Component";
import type { NodeEvent } from "../Scene/NodeEvent";
import type { PrefabCall } from "./PrefabCall";

/** Simple button: a tap runs the calls that the prefab defines. */
export class TapButton extends Component {
	@stored clicked: PrefabCall[] = [];

	override onEnable(): void {
		this.node.on("touch-end", this.click, this);
	}

	override onDisable(): void {
		this.node.targetOff(this);
	}

	private click(event: NodeEvent): void {
		for (const call of this.clicked) call.run(event);
	}
}
