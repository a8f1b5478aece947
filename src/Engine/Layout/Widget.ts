import { stored } from "../Prefab/stored";
import { Component } from "../Scene/Component";
import { type Box, boxAround } from "../Scene/Geometry";
import type { Node } from "../Scene/Node";
import { convert, localBox } from "../Scene/Space";

/** Holds its node at a distance from the edges or the middle of its parent, or of another ancestor. Between two opposite edges it also sets the size. */
export class Widget extends Component {
	/** Distances inwards; none leaves that edge free. */
	@stored top: number | null = null;
	@stored bottom: number | null = null;
	@stored left: number | null = null;
	@stored right: number | null = null;
	/** From the target's middle, to the right and up. */
	@stored horizontalCenter: number | null = null;
	@stored verticalCenter: number | null = null;
	/** Without one the parent. */
	@stored target: Node | null = null;
	/** Between two edges the node grows no higher than this, and stays at the top. */
	@stored maxHeight: number | null = null;

	private aligned = { width: Number.NaN, height: Number.NaN };

	override onEnable(): void {
		this.alignNow();
	}

	/** Follows the target's size and leaves the node alone otherwise, so that it can be moved. */
	override arrange(): void {
		const target = this.target ?? this.node.parent;
		if (target && (target.width !== this.aligned.width || target.height !== this.aligned.height)) this.alignNow();
	}

	/** From edge to edge, from now on. */
	cover(target: Node | null = null): void {
		this.top = this.bottom = this.left = this.right = 0;
		this.target = target;
		this.alignNow();
	}

	alignNow(): void {
		const { node } = this;
		const target = this.target ?? node.parent;
		if (!target || !node.parent) return;

		this.aligned = { width: target.width, height: target.height };
		const box = boxOf(target, node.parent);
		const { left, right, top, bottom, horizontalCenter, verticalCenter, maxHeight } = this;
		if (left !== null && right !== null) node.width = (box.width - left - right) / (Math.abs(node.scaleX) || 1);
		if (top !== null && bottom !== null) {
			const height = Math.min(box.height - top - bottom, maxHeight ?? Number.POSITIVE_INFINITY);
			node.height = height / (Math.abs(node.scaleY) || 1);
		}

		const width = node.width * Math.abs(node.scaleX);
		const height = node.height * Math.abs(node.scaleY);
		if (left !== null) node.x = box.x + left + width * node.anchorX;
		else if (right !== null) node.x = box.x + box.width - right - width * (1 - node.anchorX);
		else if (horizontalCenter !== null)
			node.x = box.x + box.width / 2 + horizontalCenter + width * (node.anchorX - 0.5);

		if (top !== null) node.y = box.y + box.height - top - height * (1 - node.anchorY);
		else if (bottom !== null) node.y = box.y + bottom + height * node.anchorY;
		else if (verticalCenter !== null) node.y = box.y + box.height / 2 + verticalCenter + height * (node.anchorY - 0.5);
	}
}

/** The target's box in the space in which the node is placed. */
function boxOf(target: Node, space: Node): Box {
	const box = localBox(target);
	if (target === space) return box;

	const corners = [box, { x: box.x + box.width, y: box.y + box.height }];
	return boxAround(corners.map((corner) => convert(corner, target, space)));
}
