import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";

/** Enlarges a background so that it covers the whole screen. The background keeps its proportions. */
export class CoverScreen extends Component {
	/** Runs before the widgets, because they use the scaled size. */
	static executionOrder = -1000;

	override onEnable(): void {
		this.arrange();
	}

	override arrange(): void {
		const { canvas } = engine.scene;
		this.node.setScale(Math.max(1, canvas.width / this.node.width, canvas.height / this.node.height));
	}
}
