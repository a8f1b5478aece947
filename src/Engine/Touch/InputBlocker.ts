import { Component } from "../Scene/Component";

/** Takes and swallows every touch over its node's box. */
export class InputBlocker extends Component {
	static isSingle = true;

	override onEnable(): void {
		this.node.blockers++;
	}

	override onDisable(): void {
		this.node.blockers--;
	}
}
