import { Component } from "../Scene/Component";

/** Prevents touches on the nodes behind its node. */
export class InputBlocker extends Component {
	static isSingle = true;

	override onEnable(): void {
		this.node.blockers++;
	}

	override onDisable(): void {
		this.node.blockers--;
	}
}
