import { stored } from "../Prefab/stored";
import { Component } from "../Scene/Component";
import { type Box, boxAround } from "../Scene/Geometry";
import type { Node } from "../Scene/Node";
import { convert, localBox } from "../Scene/Space";

/**
 * Places its node at fixed distances from the edges or the centre of the target node. If two opposite edges are set,
 * they also decide the size of the node.
 */
export class Widget extends Component {
	/**
	 * Distance from the target's upper edge down to the node's upper edge, in design units. Null if this edge is ignored.
	 */
	@stored top: number | null = null;
	@stored bottom: number | null = null;
	@stored left: number | null = null;
	@stored right: number | null = null;
	/**
	 * Distance from the target's centre to the node's centre, positive to the right. `verticalCenter` is positive
	 * upwards.
	 */
	@stored horizontalCenter: number | null = null;
	@stored verticalCenter: number | null = null;
	/** Node to which the distances are measured. If null, the parent is used. */
	@stored target: Node | null = null;
	/** Largest height that the node gets if both `top` and `bottom` are set. */
	@stored maxHeight: number | null = null;

	private lastTargetSize = { width: Number.NaN, height: Number.NaN };

	override onEnable(): void {
		this.alignNow();
	}

	/**
	 * Aligns the node again if the size of the target has changed. Otherwise, the node stays where other code has moved
	 * it.
	 */
	override arrange(): void {
		const target = this.target ?? this.node.parent;
		if (target && (target.width !== this.lastTargetSize.width || target.height !== this.lastTargetSize.height))
			this.alignNow();
	}

	/** Makes the node cover the whole target. If `target` is null, the node covers its parent. */
	cover(target: Node | null = null): void {
		this.top = this.bottom = this.left = this.right = 0;
		this.target = target;
		this.alignNow();
	}

	alignNow(): void {
		const { node } = this;
		const target = this.target ?? node.parent;
		if (!target || !node.parent) return;

		this.lastTargetSize = { width: target.width, height: target.height };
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

/** Returns the target's box in the coordinates of the node `space`. */
function boxOf(target: Node, space: Node): Box {
	const box = localBox(target);
	if (target === space) return box;

	const corners = [box, { x: box.x + box.width, y: box.y + box.height }];
	return boxAround(corners.map((corner) => convert(corner, target, space)));
}
