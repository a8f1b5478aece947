import { type GlyphName, glyph, icon, outlined, type Picture, place } from "../Kit";

/** Function that draws a small object around 0,0, in the right size for the picture of an item. */
export type Thing = () => string;

/** Width and height of an item's picture. */
const SIDE = 72;
const SIZE = 64;
const LINE = 1.7;

/** Returns a function that draws an icon from `art/Icons`. */
export const itemIcon =
	(name: string): Thing =>
	() =>
		icon(name, { size: SIZE, outline: LINE });

/** Returns a function that draws a glyph from `art/Kit/Glyphs` in the given colour. */
export const itemGlyph =
	(name: GlyphName, colour: string): Thing =>
	() =>
		glyph(name, { size: SIZE, colour, outline: LINE });

/**
 * Returns a function that draws an object in the size of an item, with an outline. `draw` must draw the object around
 * 0,0, about 100 units large.
 */
export const itemDrawing =
	(draw: () => string): Thing =>
	() =>
		outlined(place(draw(), { scale: SIZE / 112 }), LINE);

export function itemPicture(thing: Thing): Picture {
	return { size: [SIDE, SIDE], origin: [SIDE / 2, SIDE / 2], draw: thing };
}
