import { clone } from "@/Engine/Prefab/clone";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { NodeEvent } from "@/Engine/Scene/NodeEvent";
import { followFinger } from "./followFinger";

/** Shows a curve and draws it again when the player drags one of its control points. */
export class CurveBoard extends Component {
	/** Template of the curve. Each change needs a new copy, because a `Demo_Bezier` draws its curve only once. */
	@stored curve!: Node;
	/** Parent of the control points. */
	@stored points!: Node;
	private mShown: Node | null = null;

	override onLoad(): void {
		for (const point of this.points.children) point.on("touch-move", this.move, this);
		this.draw();
	}

	private move(event: NodeEvent): void {
		followFinger(event);
		this.draw();
	}

	private draw(): void {
		this.mShown?.destroy();
		this.mShown = clone(this.curve);
		this.mShown.setParent(this.curve.parent, this.curve.index);
		this.mShown.active = true;
	}
}
