/*
 * Compares the colours at chosen points of a drawn scene with the expected ones, before and after
 * the scene changes. The test waits for `window.drawn`, takes a screenshot, lets `window.change`
 * finish and takes a second one. `screenOf` decodes each screenshot into memory and returns a
 * colour reader, so both can still be read after `onPage` has returned.
 */
import type { Page } from "playwright-core";
import sharp from "sharp";
import { expect, test } from "vitest";
import { onPage } from "../../tools/Browser/onPage";

/**
 * Points of the canvas. `x` and `y` are the distances from the middle of the canvas, in design units. `first` and
 * `later` are the colours (#rgb) before and after the change.
 */
const LOOKS = [
	{ what: "a rotated block", x: -300, y: 500, first: "#00f", later: "#00f" },
	{
		what: "child of the rotated block, without the colour of its parent; later moved away",
		x: -300,
		y: 550,
		first: "#fff",
		later: "#000",
	},
	{ what: "a half-transparent block", x: 0, y: 500, first: "#333", later: "#333" },
	{ what: "child of the half-transparent block; later removed", x: 0, y: 560, first: "#333", later: "#000" },
	{ what: "the child that is later moved to the half-transparent block", x: 50, y: 500, first: "#000", later: "#333" },
	{ what: "two blocks, one above the other; later in the other order", x: 205, y: 500, first: "#0f0", later: "#f0f" },
	{ what: "a red picture", x: 300, y: 500, first: "#f00", later: "#f00" },
	{ what: "a red picture, shown in grey; later in its own colour", x: 300, y: 440, first: "#444", later: "#f00" },
	{ what: "inside a mask", x: -260, y: 300, first: "#fff", later: "#fff" },
	{ what: "outside a mask; later the mask is removed", x: -230, y: 300, first: "#000", later: "#fff" },
	{ what: "outside the hole of an inverted mask", x: -20, y: 300, first: "#fff", later: "#fff" },
	{ what: "inside the hole of an inverted mask", x: 20, y: 300, first: "#000", later: "#000" },
	{ what: "a hidden block; later visible with a new colour", x: 200, y: 300, first: "#000", later: "#0f0" },
	{ what: "child of the hidden block", x: 260, y: 300, first: "#000", later: "#00f" },
];

test("the screen shows the scene, and later its changes", async () => {
	const [first, later] = await onPage("tests/page/pages/drawing.html", async (page) => {
		await page.evaluate(() => window.drawn);
		const before = await screenOf(page);
		await page.evaluate(() => window.change());
		return [before, await screenOf(page)];
	});
	// Rebuilding the whole table from the screenshots makes a failure name every wrong point with
	// its description.
	expect(LOOKS.map(({ what, x, y }) => ({ what, x, y, first: first(x, y), later: later(x, y) }))).toEqual(LOOKS);

	// A grid of 120 by 60 points, one design unit apart, around the middle of the canvas, where
	// the label is. Its exact shapes don't matter: many points must be lit at first, and none
	// after the text is emptied.
	const aroundText = Array.from({ length: 120 * 60 }, (_, i) => [(i % 120) - 60, Math.floor(i / 120) - 30] as const);
	const lit = [first, later].map((color) => aroundText.filter(([x, y]) => color(x, y) !== "#000").length);
	expect(lit[0]).toBeGreaterThan(500);
	expect(lit[1]).toBe(0);
});

/** Takes a screenshot, and returns a function that reads the colour at a point. */
async function screenOf(page: Page): Promise<(x: number, y: number) => string> {
	const { data, info } = await sharp(await page.screenshot())
		.removeAlpha()
		.raw()
		.toBuffer({ resolveWithObject: true });
	// The canvas is 750 design units wide, so in a screenshot 375 pixels wide, x = -300 is 150
	// pixels left of the middle.
	const scale = info.width / 750;
	return (x, y) => {
		const column = Math.floor(info.width / 2 + x * scale);
		// Design units count upwards from the middle, but picture rows count downwards, hence the
		// minus.
		const row = Math.floor(info.height / 2 - y * scale);
		const start = (row * info.width + column) * 3;
		// Keeps the upper four bits of each part, which hides small rounding differences: 51 is
		// 0x33 and becomes "3".
		return `#${[...data.subarray(start, start + 3)].map((part) => (part >> 4).toString(16)).join("")}`;
	};
}
