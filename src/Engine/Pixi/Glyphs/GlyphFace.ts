import type { Texture } from "pixi.js";
import type { GlyphPage } from "./GlyphPage";

export interface Glyph {
	texture: Texture;
	/** Edges of the letter in the texture, from 0 to 1. */
	uv: [left: number, top: number, right: number, bottom: number];
	/**
	 * Edges of the letter's picture, in design units. The origin is the start of the letter, at half the height of the
	 * line. Downwards is positive.
	 */
	left: number;
	right: number;
	top: number;
	bottom: number;
}

export interface FaceOptions {
	/** Font in CSS format for the canvas, with its size in pixels. */
	css: string;
	/** Pixels per design unit. */
	scale: number;
	/** Distance from the middle of the line down to the baseline of the letters, in pixels. */
	baseline: number;
	/** Extra thickness of the letters on each side, in pixels. */
	outline: number;
}

/**
 * Width of the transparent margin around each letter, in pixels. Without this margin, the edge of a neighbouring letter
 * would be visible.
 */
const GAP = 1;

/** All letters with the same font, size and thickness. Each letter is drawn when it is first used. */
export class GlyphFace {
	private readonly glyphs = new Map<string, Glyph | null>();

	constructor(
		private readonly options: FaceOptions,
		/** Reserves an area of this size in pixels. Returns its page and its upper left corner. */
		private readonly pageFor: (width: number, height: number) => { page: GlyphPage; x: number; y: number },
	) {}

	/** Returns the picture of a character. Returns null for a space. */
	glyph(character: string): Glyph | null {
		let glyph = this.glyphs.get(character);
		if (glyph === undefined) {
			glyph = this.draw(character);
			this.glyphs.set(character, glyph);
		}
		return glyph;
	}

	private draw(character: string): Glyph | null {
		const { css, scale, baseline, outline } = this.options;
		const bounds = measure(css, character);
		const left = Math.ceil(bounds.actualBoundingBoxLeft + outline) + GAP;
		const above = Math.ceil(bounds.actualBoundingBoxAscent + outline) + GAP;
		const width = left + Math.ceil(bounds.actualBoundingBoxRight + outline) + GAP;
		const height = above + Math.ceil(bounds.actualBoundingBoxDescent + outline) + GAP;
		if (character.trim() === "") return null;

		const { page, x, y } = this.pageFor(width, height);
		const { context, size, texture } = page;
		context.font = css;
		if (outline > 0) {
			context.lineWidth = outline * 2;
			context.strokeText(character, x + left, y + above);
		}
		context.fillText(character, x + left, y + above);
		return {
			texture,
			uv: [x / size, y / size, (x + width) / size, (y + height) / size],
			left: -left / scale,
			right: (width - left) / scale,
			top: (baseline - above) / scale,
			bottom: (baseline - above + height) / scale,
		};
	}
}

let ruler: CanvasRenderingContext2D | null = null;

function measure(css: string, character: string): TextMetrics {
	ruler ??= document.createElement("canvas").getContext("2d") as CanvasRenderingContext2D;
	ruler.font = css;
	return ruler.measureText(character);
}
