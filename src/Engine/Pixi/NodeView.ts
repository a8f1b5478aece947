import { ViewContainer } from "pixi.js";
import type { Node } from "../Scene/Node";
import type { PlainPicture } from "./PlainPicture";
import type { Quads } from "./Quads";

const RADIANS = Math.PI / 180;

/** A node's counterpart: draws what the node's components have painted, then its children. */
export class NodeView extends ViewContainer {
	override readonly renderPipeId = "node";
	override readonly batched = true;
	readonly parts: (PlainPicture | Quads)[] = [];
	/** 0xbbggrr: the node's colour, for itself alone. */
	nodeTint = 0xffffff;
	/** The parts are others than those in the buffers, or have another size. */
	isRebuilt = true;
	/** The age of the letters that it was painted with. */
	glyphAge = 0;
	/** What the node's mask lets through. */
	maskView: NodeView | null = null;
	isMaskInverted = false;

	/** A view without a node is a mask's. */
	constructor(readonly node: Node | null = null) {
		super({});
		this.allowChildren = true;
	}

	/** The node has another place, scale or angle. */
	move(): void {
		this._onUpdate();
	}

	/** What it shows has changed. */
	override onViewUpdate(): void {
		super.onViewUpdate();
	}

	/** Taken straight from the node. Here y points down, and so turns go the other way. */
	override updateLocalTransform(): void {
		if (!this.node) return;

		const { x, y, scaleX, scaleY, angle } = this.node;
		if (angle === 0) {
			this.localTransform.set(scaleX, 0, 0, scaleY, x, -y);
			return;
		}
		const cos = Math.cos(angle * RADIANS);
		const sin = Math.sin(angle * RADIANS);
		this.localTransform.set(cos * scaleX, -sin * scaleX, sin * scaleY, cos * scaleY, x, -y);
	}

	/** Nobody asks the renderer for sizes. */
	protected override updateBounds(): void {}
}
