/*
 * Holds the crop fields as rectangles in map units; the garden drawing and the isField test both
 * read them, so a moved field also moves the ground kept free.
 */
import type { Point } from "./Polyline";

export interface Field {
	/** Map position of the field's lower left corner. */
	corner: Point;
	size: [width: number, height: number];
	crop: "cabbage" | "wheat" | "pumpkin";
}

export const FIELDS: Field[] = [
	{ corner: [28, -150], size: [120, 84], crop: "cabbage" },
	{ corner: [28, -262], size: [120, 84], crop: "pumpkin" },
	{ corner: [330, -120], size: [150, 92], crop: "wheat" },
	{ corner: [1352, -150], size: [124, 96], crop: "wheat" },
	{ corner: [1352, -274], size: [124, 96], crop: "cabbage" },
];
