import type { Texture } from "pixi.js";
import type { GlyphPage } from "./GlyphPage";

export interface Glyph {
	texture: Texture;
	/** The place in the texture, 0 to 1. */
	uv: [left: number, top: number, right: number, bottom: number];
	/** In design units from the pen, y down from the middle of the line. */
	left: number;
	right: number;
	top: number;
	bottom: number;
}

export interface FaceOptions {
	/** The font as a canvas wants it, at the size on the screen. */
	css: string;
	/** Pixels per design unit. */
	scale: number;
	/** All other lengths are in pixels: from the middle of the line down to the letters' feet. */
	baseline: number;
	/** How far the letters are made thicker for an outline. */
	outline: number;
}

/** Clear pixels around each letter, so that none shows its neighbour's edge. */
const GAP = 1;

/** All letters of one font in one size. */
export class GlyphFace {
	private readonly glyphs = new Map<string, Glyph | null>();

	constructor(
		private readonly options: FaceOptions,
		/** A page that has room for so many pixels. */
		private readonly pageFor: (width: number, height: number) => { page: GlyphPage; x: number; y: number },
	) {}

	/** None for a blank. */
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
