import { ViewContainer } from "pixi.js";
import type { Node } from "../Scene/Node";
import type { PlainPicture } from "./PlainPicture";
import type { Quads } from "./Quads";

const RADIANS = Math.PI / 180;

/** Object that the renderer draws for a node. The parts of the node itself are drawn first, then the child nodes. */
export class NodeView extends ViewContainer {
	override readonly renderPipeId = "node";
	override readonly batched = true;
	readonly parts: (PlainPicture | Quads)[] = [];
	/** Colour of the node as 0xbbggrr. Does not affect the children. */
	nodeTint = 0xffffff;
	/** True if the renderer must build its buffers again. */
	isRebuilt = true;
	/** Value of `Glyphs.resetCount` when the view was last painted. */
	glyphResetCount = 0;
	/** View that contains the shapes of the node's mask. Null if the node has no mask. */
	maskView: NodeView | null = null;
	isMaskInverted = false;

	/** `node` is null for the view of a mask. */
	constructor(readonly node: Node | null = null) {
		super({});
		this.allowChildren = true;
	}

	/** Tells the renderer that the node's position, scale or angle has changed. */
	move(): void {
		this._onUpdate();
	}

	/** Tells the renderer that the content of the view has changed. This override only makes the method public. */
	override onViewUpdate(): void {
		super.onViewUpdate();
	}

	/**
	 * Calculates the view's matrix from the node. The renderer's y axis points down, so `y` and the angle change their
	 * sign.
	 */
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

	/** Does nothing, because the engine never asks the renderer for sizes. */
	protected override updateBounds(): void {}
}
