import type { Point } from "@/Engine/Scene/Geometry";

/** The corners of a box that begins at the origin: lower left, lower right, upper right, upper left. */
export function boxOfSize(width: number, height: number): Point[] {
	return [
		{ x: 0, y: 0 },
		{ x: width, y: 0 },
		{ x: width, y: height },
		{ x: 0, y: height },
	];
}
