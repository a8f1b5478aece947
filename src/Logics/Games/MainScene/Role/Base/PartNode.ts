import type { Node } from "@/Engine/Scene/Node";
import { toLocal, toWorld, worldScale } from "@/Engine/Scene/Space";

/** Part of a hero's or monster's view that is drawn in another layer than the view itself. */
export class PartNode {
	private readonly mOriginalParent: Node | null;
	private readonly mScaleX: number;
	private readonly mScaleY: number;

	constructor(private readonly mNode: Node) {
		this.mOriginalParent = mNode.parent;
		this.mScaleX = mNode.scaleX;
		this.mScaleY = mNode.scaleY;
	}

	/** Moves the part into `layer`, to the position of `view`. The part keeps its visible size. */
	MoveTo(layer: Node, view: Node): void {
		const node = this.mNode;
		const { x, y } = toLocal(layer, toWorld(view, { x: 0, y: 0 }));
		const before = worldScale(node);
		const outer = worldScale(layer);
		node.setParent(layer);
		node.setPosition(x, y);
		node.setScale(before.x / outer.x, before.y / outer.y);
	}

	MoveBy(x: number, y: number): void {
		const node = this.mNode;
		node.setPosition(node.x + x, node.y + y);
	}

	SetZIndex(order: number): void {
		this.mNode.order = order;
	}

	Return(): void {
		this.mNode.setParent(this.mOriginalParent);
		this.mNode.setPosition(0, 0);
		this.mNode.setScale(this.mScaleX, this.mScaleY);
	}
}
