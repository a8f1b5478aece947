import { stored } from "../Prefab/stored";
import { Component } from "../Scene/Component";
import type { Point } from "../Scene/Geometry";
import { localBox, toLocal, worldScale } from "../Scene/Space";

/** Makes a small node easier to hit: touches just beside the node count too. */
export class ThumbArea extends Component {
	/** Smallest width and height of the touch area, in world coordinates. */
	@stored size = 88;

	override onLoad(): void {
		this.node.hitTest = (point) => this.contains(point);
	}

	private contains(point: Point): boolean {
		const { x, y, width, height } = localBox(this.node);
		const scale = worldScale(this.node);
		if (scale.x === 0 || scale.y === 0) return false;

		const { x: left, y: up } = toLocal(this.node, point);
		const isWithin = (position: number, length: number, zoom: number) =>
			Math.abs(position - length / 2) <= Math.max(length, this.size / Math.abs(zoom)) / 2;
		return isWithin(left - x, width, scale.x) && isWithin(up - y, height, scale.y);
	}
}
