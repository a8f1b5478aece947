import type { Point } from "../Scene/Geometry";

/** A path that was filled or stroked. */
export interface Shape {
	paths: readonly Path[];
	/** None takes the node's colour. */
	color: number | null;
	/** The width of the line; none for a filled shape. */
	lineWidth?: number;
}

export interface Path {
	points: Point[];
	isClosed: boolean;
}
