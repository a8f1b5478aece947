import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import { Mask } from "@/Engine/Shapes/Mask";

/** Cuts a round hole into the contents of its node. */
export class RoundHole extends Component {
	static needs = [Mask];
	@stored radius = 60;

	override onLoad(): void {
		const mask = this.node.getComponent(Mask) as Mask;
		mask.byShapes = true;
		mask.isInverted = true;
		mask.circle(0, 0, this.radius);
		mask.fill();
	}
}
