import { Component } from "../Scene/Component";

/** Takes every touch over its node, so that the nodes behind it cannot be touched. */
export class InputBlocker extends Component {
	static isSingle = true;

	override onEnable(): void {
		this.node.blockers++;
	}

	override onDisable(): void {
		this.node.blockers--;
	}
}
