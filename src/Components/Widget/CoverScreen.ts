import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";

/** Keeps a background, in its own proportions, large enough for any screen. */
export class CoverScreen extends Component {
	/** Before a widget reads the size. */
	static executionOrder = -1000;

	override onEnable(): void {
		this.arrange();
	}

	override arrange(): void {
		const { canvas } = engine.scene;
		this.node.setScale(Math.max(1, canvas.width / this.node.width, canvas.height / this.node.height));
	}
}
