import sharp from "sharp";
import type { Cutout } from "./Cutout";

/** Longest side of a texture that every phone can load, in pixels. */
export const SIDE = 2048;
/** Width of the edge around each picture, in pixels. Without this edge, gaps could be visible between ground tiles. */
export const EDGE = 1;
/** Space between two pictures, in pixels. Without this space, the compression would mix their colours. */
export const GAP = 2;
/**
 * Version of the texture files. Raise this number when the code that writes them has changed, so that all textures are
 * written again.
 */
export const VERSION = 3;

export interface Placed {
	file: string;
	cutout: Cutout;
	/** Position of the cut-out's upper left corner in the texture, in pixels. */
	x: number;
	y: number;
}

interface Texture {
	width: number;
	height: number;
	placed: Placed[];
}

export async function writeTexture(file: string, { width, height, placed }: Texture): Promise<void> {
	const pixels = Buffer.alloc(width * height * 4);
	for (const { cutout, x, y } of placed) paste(cutout, (y * width + x) * 4, { pixels, rowLength: width * 4 });
	await sharp(pixels, { raw: { width, height, channels: 4 } })
		.webp({ quality: 75, alphaQuality: 75, smartSubsample: true, effort: 4 })
		.toFile(file);
}

/** Copies a cut-out into the texture, and repeats the outermost pixels around the cut-out. */
function paste(cutout: Cutout, corner: number, { pixels, rowLength }: { pixels: Buffer; rowLength: number }): void {
	const length = cutout.width * 4;
	for (let y = -EDGE; y < cutout.height + EDGE; y++) {
		const from = Math.min(cutout.height - 1, Math.max(0, y)) * length;
		const to = corner + y * rowLength;
		cutout.pixels.copy(pixels, to, from, from + length);
		cutout.pixels.copy(pixels, to - 4, from, from + 4);
		cutout.pixels.copy(pixels, to + length, from + length - 4, from + length);
	}
}
