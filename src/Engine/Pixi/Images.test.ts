/*
 * Checks at which size an image is decoded for a given screen, and that a picture cut from it
 * covers the same share of the image at either size. Stubs replace the browser's screen, network
 * and decoder.
 */
import { expect, test, vi } from "vitest";
import { Picture } from "../Pictures/Picture";
import { Texture } from "../Pictures/Texture";
import { Images } from "./Images";

// The renderer reads `navigator` while its module is loaded.
vi.hoisted(() => vi.stubGlobal("navigator", { userAgent: "" }));

test.each([
	{
		why: "a low-resolution screen: the image is loaded at a smaller size",
		pixels: 750,
		isNeverEnlarged: true,
		decoded: 100,
	},
	{
		why: "a low-resolution screen, but the pictures are also enlarged: the image keeps its size",
		pixels: 750,
		isNeverEnlarged: false,
		decoded: 150,
	},
	{ why: "a high-resolution screen: the image keeps its size", pixels: 1080, isNeverEnlarged: true, decoded: 150 },
])("$why", async ({ pixels, isNeverEnlarged, decoded }) => {
	// `Images` multiplies the shorter side by the pixel ratio, which gives `pixels` again: 375 * 2
	// = 750.
	vi.stubGlobal("screen", { width: pixels / 2, height: pixels });
	vi.stubGlobal("devicePixelRatio", 2);
	vi.stubGlobal("fetch", async () => new Response());
	// The defaults apply when `load` passes no resize options, so the image keeps its 150 x 300
	// pixels.
	vi.stubGlobal("createImageBitmap", async (_file: Blob, { resizeWidth = 150, resizeHeight = 300 }) => ({
		width: resizeWidth,
		height: resizeHeight,
	}));
	const texture = new Texture(150, 300, "town.webp", 1.5);
	texture.isNeverEnlarged = isNeverEnlarged;
	const images = new Images();
	expect((await images.load(texture))?.width).toBe(decoded);

	const rightHalf = new Picture(texture, { frame: [75, 0, 75, 300], width: 50, height: 200 });
	// With a decoded width of 100, the cut starts at 75 * 100 / 150 = 50, which is again 0.5.
	expect(images.cutOf(rightHalf, false)?.uvs).toMatchObject({ x0: 0.5, y0: 0, x2: 1, y2: 1 });
});
