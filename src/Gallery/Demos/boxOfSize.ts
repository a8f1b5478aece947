import type { Point } from "@/Engine/Scene/Geometry";

/** Returns the corners of a rectangle that begins at the origin, counter-clockwise from the lower left. */
export function boxOfSize(width: number, height: number): Point[] {
	return [
		{ x: 0, y: 0 },
		{ x: width, y: 0 },
		{ x: width, y: height },
		{ x: 0, y: height },
	];
}
