import { stored } from "../Prefab/stored";
import type { Point } from "../Scene/Geometry";
import { Visual } from "../Scene/Visual";
import type { Path, Shape } from "./Shape";

/** Enough for a circle that fills a phone's screen. */
const CIRCLE_CORNERS = 64;

/**
 * Something to draw on, in the node's own space. Moves, lines and circles make up a path; filling and stroking show it.
 * The first move or circle after either begins a new path, and what was drawn before keeps its colour.
 */
export abstract class Surface extends Visual {
	@stored lineWidth = 1;
	@stored fillColor = 0xffffff;
	@stored strokeColor = 0x000000;

	protected shapes: Shape[] = [];
	private paths: Path[] = [];
	private isShown = false;

	clear(): void {
		this.shapes = [];
		this.paths = [];
		this.redraw();
	}

	moveTo(x: number, y: number): void {
		this.begin({ points: [{ x, y }], isClosed: false });
	}

	/** Without a move before it the line begins where it ends. */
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
		this.begin({ points, isClosed: true });
	}

	fill(): void {
		this.show(this.fillColor);
	}

	stroke(): void {
		this.show(this.strokeColor, this.lineWidth);
	}

	private begin(path: Path): void {
		if (this.isShown) this.paths = [];
		this.isShown = false;
		this.paths.push(path);
	}

	private show(color: number, lineWidth?: number): void {
		this.isShown = true;
		if (this.paths.length === 0) return;

		// Copied, since the path may go on.
		const paths = this.paths.map((path) => ({ ...path, points: [...path.points] }));
		this.shapes.push({ paths, color, lineWidth });
		this.redraw();
	}
}
