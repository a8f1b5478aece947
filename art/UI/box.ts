import { INK, line } from "../Kit";

export interface Box {
	x: number;
	y: number;
	width: number;
	height: number;
	radius: number;
}

interface Line {
	line?: string;
	lineWidth?: number;
	opacity?: number;
}

/** Draws a box with round corners and a line around it. `lineWidth: 0` draws no line. */
export function box(
	{ x, y, width, height, radius }: Box,
	fill: string,
	{ line: colour = INK, lineWidth = 3, opacity = 1 }: Line = {},
): string {
	const stroke = lineWidth ? ` stroke="${colour}" stroke-width="${lineWidth}"` : "";
	return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"${stroke}${opacity < 1 ? ` opacity="${opacity}"` : ""}/>`;
}

export function plainBox(shape: Box, fill: string, opacity = 1): string {
	return box(shape, fill, { lineWidth: 0, opacity });
}

/** Returns a box that is smaller by `by` on every side. A negative number makes the box larger. */
export function inset({ x, y, width, height, radius }: Box, by: number): Box {
	return { x: x + by, y: y + by, width: width - 2 * by, height: height - 2 * by, radius: Math.max(0, radius - by) };
}

export function areaWithLine(path: string, fill: string, lineWidth = 3): string {
	return `<path d="${path}" fill="${fill}" stroke="${INK}" stroke-width="${lineWidth}" stroke-linejoin="round"/>`;
}

/** Draws a thick line along a path, with a dark edge on both sides. */
export function outlinedLine(path: string, colour: string, width: number): string {
	return line(path, INK, width + 5) + line(path, colour, width);
}

/** Colour of soft shadows. */
export const SHADE = "#3a1d10";
