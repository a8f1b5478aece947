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

/** A rounded box with an ink line; `lineWidth: 0` leaves the line away. */
export function box(
	{ x, y, width, height, radius }: Box,
	fill: string,
	{ line: colour = INK, lineWidth = 3, opacity = 1 }: Line = {},
): string {
	const stroke = lineWidth ? ` stroke="${colour}" stroke-width="${lineWidth}"` : "";
	return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"${stroke}${opacity < 1 ? ` opacity="${opacity}"` : ""}/>`;
}

/** A box without a line. */
export function plain(shape: Box, fill: string, opacity = 1): string {
	return box(shape, fill, { lineWidth: 0, opacity });
}

/** The same box, smaller or larger on all sides. */
export function inset({ x, y, width, height, radius }: Box, by: number): Box {
	return { x: x + by, y: y + by, width: width - 2 * by, height: height - 2 * by, radius: Math.max(0, radius - by) };
}

/** An area with an ink line round it. */
export function inked(path: string, fill: string, lineWidth = 3): string {
	return `<path d="${path}" fill="${fill}" stroke="${INK}" stroke-width="${lineWidth}" stroke-linejoin="round"/>`;
}

/** A rod along a path, with ink on both sides. */
export function rod(path: string, colour: string, width: number): string {
	return line(path, INK, width + 5) + line(path, colour, width);
}

/** The soft brown shadow under everything that lies on paper or wood. */
export const SHADE = "#3a1d10";
