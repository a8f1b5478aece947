import sharp from "sharp";
import type { Cutout } from "./Cutout";

/** The largest texture that every phone takes. */
export const SIDE = 2048;
/** Edge pixels are repeated once outwards, so that stretched pictures and ground tiles meet without a gap. */
export const EDGE = 1;
/** Keeps the compression from mixing neighbours. */
export const GAP = 2;
/** Raise it when textures are written differently, so that every one is written anew. */
export const VERSION = 3;

export interface Placed {
	file: string;
	cutout: Cutout;
	/** The cut-out's own corner in the texture. */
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

/** Copies a cut-out into the texture, with its outermost pixels once more around it. */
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
