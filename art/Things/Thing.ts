import { type GlyphName, glyph, icon, outlined, type Picture, place } from "../Kit";

/** Function that draws a small object around 0,0, in the right size for the picture of an item. */
export type Thing = () => string;

/**
 * Width and height of an item's picture. The picture exactly fills the light field in the middle of an item's frame.
 */
const SIDE = 72;
const SIZE = 64;
const LINE = 1.7;

/** Returns a drawing of an icon from `art/Icons`. */
export const itemIcon =
	(name: string): Thing =>
	() =>
		icon(name, { size: SIZE, outline: LINE });

/** Returns a drawing of a glyph from `art/Kit`, in the given colour. */
export const itemGlyph =
	(name: GlyphName, colour: string): Thing =>
	() =>
		glyph(name, { size: SIZE, colour, outline: LINE });

/**
 * Returns a drawing in the size of an item, with an outline. `draw` must give a drawing that fills a square of 100
 * units around 0,0.
 */
export const itemDrawing =
	(draw: () => string): Thing =>
	() =>
		outlined(place(draw(), { scale: SIZE / 112 }), LINE);

export function itemPicture(thing: Thing): Picture {
	return { size: [SIDE, SIDE], origin: [SIDE / 2, SIDE / 2], draw: thing };
}
