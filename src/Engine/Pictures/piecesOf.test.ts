import { expect, test } from "vitest";
import { Picture } from "./Picture";
import { type Part, piecesOf } from "./piecesOf";
import { Texture } from "./Texture";

/** Picture with a border at its left and right end. The texture has two pixels per design unit. */
const bar = new Picture(new Texture(120, 20, null, 2), {
	frame: [0, 0, 120, 20],
	width: 60,
	height: 10,
	border: [12, 0, 12, 0],
});
const BOX = { x: -100, y: 0, width: 200, height: 10 };

/**
 * Returns the start and the width of each piece, first in design units, then in pixels of the texture.
 * Example: "-100+12 of 0+24".
 */
function across(isSliced: boolean, shownX: Part): string {
	const pieces = piecesOf(bar, BOX, { isSliced, shownX, shownY: [0, 1] });
	return pieces.map(({ box, cut }) => `${box.x}+${box.width} of ${cut.x}+${cut.width}`).join(", ");
}

test.each<{ why: string; isSliced: boolean; shown: Part; expected: string }>([
	{ why: "that is stretched: one piece", isSliced: false, shown: [0, 1], expected: "-100+200 of 0+120" },
	{
		why: "that is half visible: one piece with half of the texture",
		isSliced: false,
		shown: [0.5, 1],
		expected: "0+100 of 60+60",
	},
	{
		why: "that is sliced: two ends, and a stretched middle",
		isSliced: true,
		shown: [0, 1],
		expected: "-100+12 of 0+24, -88+176 of 24+72, 88+12 of 96+24",
	},
	{
		why: "that is sliced and half visible: both ends are kept",
		isSliced: true,
		shown: [0, 0.5],
		expected: "-100+12 of 0+24, -88+76 of 24+72, -12+12 of 96+24",
	},
	{
		why: "that is sliced and nearly empty, filled from the right: only the ends are left",
		isSliced: true,
		shown: [0.99, 1],
		expected: "76+12 of 0+24, 88+12 of 96+24",
	},
	{ why: "that is sliced and empty: no pieces", isSliced: true, shown: [0, 0], expected: "" },
])("a picture $why", ({ isSliced, shown, expected }) => {
	expect(across(isSliced, shown)).toBe(expected);
});
