import type { Point } from "../Scene/Geometry";

/** Paths that are painted together, either filled or as lines. */
export interface Shape {
	paths: readonly Path[];
	/** Colour as 0xrrggbb. Null means the colour of the node. */
	color: number | null;
	/** Width of the line in design units. Undefined for a filled shape. */
	lineWidth?: number;
}

export interface Path {
	points: Point[];
	isClosed: boolean;
}
