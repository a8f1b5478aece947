import { stored } from "../Prefab/stored";
import type { Point } from "../Scene/Geometry";
import { Visual } from "../Scene/Visual";
import type { Path, Shape } from "./Shape";

/** Number of corners of the polygon that is drawn as a circle. */
const CIRCLE_CORNERS = 64;

/**
 * Base class for components on which code can draw, in the node's own coordinates. `moveTo`, `lineTo` and `circle` add
 * to a path. `fill` and `stroke` draw this path. The next `moveTo` or `circle` then begins a new path.
 */
export abstract class Surface extends Visual {
	@stored lineWidth = 1;
	@stored fillColor = 0xffffff;
	@stored strokeColor = 0x000000;

	protected shapes: Shape[] = [];
	private paths: Path[] = [];
	private isPathDrawn = false;

	clear(): void {
		this.shapes = [];
		this.paths = [];
		this.redraw();
	}

	moveTo(x: number, y: number): void {
		this.addPath({ points: [{ x, y }], isClosed: false });
	}

	/** Adds a line to the current path. If there is no open path, only sets the start of a new path. */
	lineTo(x: number, y: number): void {
		const path = this.paths.at(-1);
		if (path && !path.isClosed) path.points.push({ x, y });
		else this.moveTo(x, y);
	}

	circle(x: number, y: number, radius: number): void {
		const points: Point[] = [];
		for (let corner = 0; corner < CIRCLE_CORNERS; corner++) {
			const angle = (corner / CIRCLE_CORNERS) * 2 * Math.PI;
			points.push({ x: x + radius * Math.cos(angle), y: y + radius * Math.sin(angle) });
		}
		this.addPath({ points, isClosed: true });
	}

	fill(): void {
		this.drawPath(this.fillColor);
	}

	stroke(): void {
		this.drawPath(this.strokeColor, this.lineWidth);
	}

	private addPath(path: Path): void {
		if (this.isPathDrawn) this.paths = [];
		this.isPathDrawn = false;
		this.paths.push(path);
	}

	private drawPath(color: number, lineWidth?: number): void {
		this.isPathDrawn = true;
		if (this.paths.length === 0) return;

		// Copies the points, because later calls of `lineTo` may extend the path.
		const paths = this.paths.map((path) => ({ ...path, points: [...path.points] }));
		this.shapes.push({ paths, color, lineWidth });
		this.redraw();
	}
}
