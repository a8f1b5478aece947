import { clone } from "@/Engine/Prefab/clone";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { NodeEvent } from "@/Engine/Scene/NodeEvent";
import { followFinger } from "./followFinger";

/** A curve is drawn once: whoever drags one of its points gets a new one. */
export class CurveBoard extends Component {
	/** With a `Demo_Bezier`; switched off, since only copies of it are shown. */
	@stored curve!: Node;
	/** Its children can be dragged. */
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
