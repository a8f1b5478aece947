import { stored } from "../Prefab/stored";
import { Component } from "../Scene/Component";
import type { Point } from "../Scene/Geometry";
import { localBox, toLocal, worldScale } from "../Scene/Space";

/** A thumb is wider than some buttons: touches just beside the node count as well. */
export class ThumbArea extends Component {
	/** The area is at least so wide and high, however small the node is drawn. */
	@stored size = 88;

	override onLoad(): void {
		this.node.hitTest = (point) => this.takes(point);
	}

	private takes(point: Point): boolean {
		const { x, y, width, height } = localBox(this.node);
		const scale = worldScale(this.node);
		if (scale.x === 0 || scale.y === 0) return false;

		const { x: left, y: up } = toLocal(this.node, point);
		const isWithin = (way: number, length: number, zoom: number) =>
			Math.abs(way - length / 2) <= Math.max(length, this.size / Math.abs(zoom)) / 2;
		return isWithin(left - x, width, scale.x) && isWithin(up - y, height, scale.y);
	}
}
