import type { Box, Point } from "../Scene/Geometry";
import { visibleSize } from "../Scene/VisibleSize";

/**
 * Converts between world coordinates and positions in the browser window. The origin of the world is the lower left
 * corner of the element `holder`.
 */
export class WorldOnPage {
	constructor(private readonly holder: HTMLElement) {}

	/** Number of CSS pixels per design unit. */
	get scale(): number {
		const { clientWidth: width, clientHeight: height } = this.holder;
		return width / visibleSize({ width, height }).width;
	}

	toWorld(x: number, y: number): Point {
		const { left, bottom } = this.holder.getBoundingClientRect();
		return { x: (x - left) / this.scale, y: (bottom - y) / this.scale };
	}

	/** Converts a box from world coordinates to CSS pixels, measured from the upper left corner of the browser window. */
	boxOnPage({ x, y, width, height }: Box): Box {
		const { left, bottom } = this.holder.getBoundingClientRect();
		const { scale } = this;
		return { x: left + x * scale, y: bottom - (y + height) * scale, width: width * scale, height: height * scale };
	}
}
