import type { Box, Point } from "../Scene/Geometry";
import { visibleSize } from "../Scene/VisibleSize";

/** Where the world lies on the page: its origin is the lower left corner of the holder. */
export class WorldOnPage {
	constructor(private readonly holder: HTMLElement) {}

	/** Page units per design unit. */
	get scale(): number {
		const { clientWidth: width, clientHeight: height } = this.holder;
		return width / visibleSize({ width, height }).width;
	}

	toWorld(x: number, y: number): Point {
		const { left, bottom } = this.holder.getBoundingClientRect();
		return { x: (x - left) / this.scale, y: (bottom - y) / this.scale };
	}

	/** From the upper left corner of the window. */
	boxOnPage({ x, y, width, height }: Box): Box {
		const { left, bottom } = this.holder.getBoundingClientRect();
		const { scale } = this;
		return { x: left + x * scale, y: bottom - (y + height) * scale, width: width * scale, height: height * scale };
	}
}
