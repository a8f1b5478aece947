/*
 * Sends two half-transparent boxes through drawing, cutting out and packing, then reads the
 * written texture back to compare geometry and colours. A separate test covers the error for
 * broken attributes. Everything runs in a temporary working folder, because the packing code
 * writes its notes to a relative path.
 */
import { mkdirSync, mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import sharp from "sharp";
import { afterAll, beforeAll, describe, expect, test } from "vitest";
import { writeCutout } from "./Cutout";
import { draw } from "./draw";
import { packTextures } from "./packTextures";
import { svgOf } from "./svgOf";

describe("a picture in a texture", () => {
	const home = process.cwd();
	const folder = mkdtempSync(`${tmpdir()}/pictures-`);
	beforeAll(() => {
		process.chdir(folder);
		// `packTextures` creates the folder for its notes, but not this one.
		mkdirSync("textures");
	});
	afterAll(() => {
		// Leave the folder before it is removed, since later code needs a working directory that
		// exists.
		process.chdir(home);
		rmSync(folder, { recursive: true });
	});

	test("has the same position, size and half-transparent colours as in its drawing", async () => {
		const boxes: [x: number, y: number, colour: string][] = [
			[20, 10, "#ff0000"],
			[4, 30, "#00ff00"],
		];
		for (const [x, y, colour] of boxes) {
			const box = `<rect x="${x}" y="${y}" width="16" height="8" fill="${colour}" opacity=".5"/>`;
			const svg = svgOf({ size: [60, 60], draw: () => box }, colour);
			const [cutout] = draw({ svg, density: 2, fontFiles: [], pieces: [{ file: "", whole: false }] });
			// The colour doubles as the cut-out's file, and therefore as its key in `frames`.
			writeCutout(colour, cutout);
		}
		const cutouts = boxes.map(([, , colour]) => colour);
		const [{ texture, frames }] = await packTextures({ name: "test", density: 2, cutouts }, ".");

		const { data, info } = await sharp(texture.file).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
		expect([info.width, info.height]).toEqual([texture.width, texture.height]);
		for (const [x, y, colour] of boxes) {
			const { frame, offset } = frames[colour];
			// At density 2, a box of 16 by 8 units measures 32 by 16 pixels, while its offset is
			// converted back to units.
			expect({ size: frame.slice(2), offset }).toEqual({ size: [32, 16], offset: [x, y] });
			// Byte index of the box's centre, 16 pixels right and 8 down from the frame's corner,
			// with four bytes per pixel.
			const middle = ((frame[1] + 8) * info.width + frame[0] + 16) * 4;
			const [red, green, blue, opacity] = data.subarray(middle, middle + 4);
			// Half opacity is about 128 of 255, and the colour channels are not multiplied by it.
			const wanted = colour === "#ff0000" ? [255, 0, 0, 128] : [0, 255, 0, 128];
			for (const [channel, value] of [red, green, blue, opacity].entries()) {
				// Compression changes the colours of the texture a little.
				expect(Math.abs(value - wanted[channel])).toBeLessThan(12);
			}
		}
	});

	test("throws an error with the picture's path if an attribute is NaN", () => {
		const draw = () => `<circle r="${Number("x")}"/>`;
		expect(() => svgOf({ size: [9, 9], draw }, "Images/Sun")).toThrow(/Images\/Sun.*r="NaN"/);
	});
});
