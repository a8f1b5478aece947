/*
 * Packs the cut-outs of a group into WebP textures and records where each one ended up. A hash of
 * the format version and the cut-outs' paths names the textures, and notes under `.cache/sheets`
 * tell whether the previous result still holds. If not, the cut-outs are arranged into bins, each
 * bin becomes one texture, and the notes are saved after all textures are written.
 */
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync } from "node:fs";
import { basename } from "node:path";
import { MaxRectsPacker } from "maxrects-packer/dist/maxrects-packer.mjs";
import type { PictureRecord, TextureRecord } from "../../../src/Engine/Assets/Manifest";
import { writeWhole } from "../writeWhole";
import { readCutout } from "./Cutout";
import { EDGE, GAP, type Placed, SIDE, VERSION, writeTexture } from "./writeTexture";

export interface Sheet {
	texture: TextureRecord;
	/** Position of each cut-out in the texture and in its picture, by the cut-out's file. */
	frames: Record<string, Pick<PictureRecord, "frame" | "offset">>;
}

export interface Group {
	name: string;
	density: number;
	isAlsoShownSmall?: boolean;
	isNeverEnlarged?: boolean;
	/** Paths of the cut-outs' files. */
	cutouts: string[];
}

interface Notes {
	version: string;
	sheets: Sheet[];
}

/**
 * Packs the cut-outs into textures, and writes the textures to the folder. Reuses the old textures if the cut-outs are
 * the same as last time.
 */
export async function packTextures({ name, density, cutouts }: Group, folder: string): Promise<Sheet[]> {
	// The hash covers paths, not pixels, so changed pixels are noticed only if the cut-out gets a
	// new path.
	const version = createHash("sha1")
		.update([VERSION, ...cutouts].join())
		.digest("hex")
		.slice(0, 8);
	const notes = `.cache/sheets/${basename(folder)}-${name}-${density}.json`;
	const last: Notes | null = existsSync(notes) ? JSON.parse(readFileSync(notes, "utf8")) : null;
	// Matching notes are not enough: if even one texture was deleted, the whole group is packed
	// again.
	if (last?.version === version && last.sheets.every(({ texture }) => existsSync(`${folder}/${texture.file}`))) {
		return last.sheets;
	}

	const sheets = await Promise.all(
		arrange(cutouts).map(async ({ width, height, placed }, index) => {
			const file = `textures/${name}-${version}-${index}.webp`;
			await writeTexture(`${folder}/${file}`, { width, height, placed });
			return {
				texture: { file, scale: density, width, height },
				frames: Object.fromEntries(placed.map((picture) => [picture.file, frameOf(picture, density)])),
			};
		}),
	);
	mkdirSync(".cache/sheets", { recursive: true });
	writeWhole(notes, JSON.stringify({ version, sheets } satisfies Notes));
	return sheets;
}

function arrange(cutouts: string[]): { width: number; height: number; placed: Placed[] }[] {
	// Rotation stays off because a frame has no field that could record it.
	const packer = new MaxRectsPacker(SIDE, SIDE, GAP, { smart: true, pot: false, allowRotation: false });
	for (const file of cutouts) {
		const cutout = readCutout(file);
		// The edge is reserved on both sides: a cut-out of 32 by 16 pixels takes 34 by 18, and its
		// own pixels start at (1, 1) inside that area.
		packer.add(cutout.width + 2 * EDGE, cutout.height + 2 * EDGE, { file, cutout });
	}
	return packer.bins.map(({ width, height, rects }) => ({
		width,
		height,
		placed: rects.map(({ x, y, data }) => ({ ...data, x: x + EDGE, y: y + EDGE })),
	}));
}

function frameOf({ cutout: { left, top, width, height }, x, y }: Placed, density: number): Sheet["frames"][string] {
	const inUnits = (pixels: number) => Math.round((pixels / density) * 100) / 100;
	// The frame stays in pixels, but the offset is in design units: 10 pixels at density 1.5
	// become 6.67.
	return { frame: [x, y, width, height], offset: left || top ? [inUnits(left), inUnits(top)] : undefined };
}
