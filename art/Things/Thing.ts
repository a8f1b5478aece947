import { type GlyphName, glyph, icon, outlined, type Picture, place } from "../Kit";

/** Draws a small object about 0,0, as large as an item's picture allows. */
export type Thing = () => string;

/** An item's picture fills the light field of a quality frame. */
const SIDE = 72;
const SIZE = 64;
const LINE = 1.7;

/** An icon from `art/Icons`. */
export const fromSet =
	(name: string): Thing =>
	() =>
		icon(name, { size: SIZE, outline: LINE });

/** One of the kit's figures in any colour. */
export const shaped =
	(name: GlyphName, colour: string): Thing =>
	() =>
		glyph(name, { size: SIZE, colour, outline: LINE });

/** A drawing of our own in a box of 100. */
export const drawn =
	(draw: () => string): Thing =>
	() =>
		outlined(place(draw(), { scale: SIZE / 112 }), LINE);

export function pictureOf(thing: Thing): Picture {
	return { size: [SIDE, SIDE], origin: [SIDE / 2, SIDE / 2], draw: thing };
}
