import { readFileSync } from "node:fs";
import { deflateRawSync, inflateRawSync } from "node:zlib";
import { writeWhole } from "../writeWhole";

/**
 * Drawn picture, usually without its transparent margin. `left` and `top` are the widths of the removed margin. All
 * lengths are in pixels.
 */
export interface Cutout {
	left: number;
	top: number;
	width: number;
	height: number;
	/** Red, green, blue and opacity of each pixel. The colours are not multiplied by the opacity. */
	pixels: Buffer;
}

const HEADER = 4 * 4;

export function writeCutout(file: string, { left, top, width, height, pixels }: Cutout): void {
	const header = Buffer.from(Int32Array.of(left, top, width, height).buffer);
	writeWhole(file, Buffer.concat([header, deflateRawSync(pixels, { level: 1 })]));
}

export function readCutout(file: string): Cutout {
	const bytes = readFileSync(file);
	const [left, top, width, height] = [0, 4, 8, 12].map((at) => bytes.readInt32LE(at));
	return { left, top, width, height, pixels: inflateRawSync(bytes.subarray(HEADER)) };
}
