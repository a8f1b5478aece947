import type { WebGLRenderer } from "pixi.js";
import type { TextStyle } from "../../Text/TextBlock";
import { familyOf } from "../loadFont";
import { GlyphFace } from "./GlyphFace";
import { GlyphPage } from "./GlyphPage";

/**
 * Number of pages that new letters may fill before all letters are deleted. The visible texts are then painted again.
 */
const SPARE_PAGES = 5;
/** Distance from the middle of a line down to the baseline of the letters, as a part of the font size. */
const BASELINE = 0.37;

/** Stores pictures of letters, so that a letter is not drawn again for each text. */
export class Glyphs {
	private readonly faces = new Map<string, GlyphFace>();
	private pages: GlyphPage[] = [];
	/** Number of pixels per design unit. Call `reset` after changing this value. */
	scale = 1;
	private pageLimit = SPARE_PAGES;
	/** Number of calls of `reset`. Texts that were painted before the last call must be painted again. */
	resetCount = 0;

	/** Returns the letters of a text style. `outline` is their extra thickness on each side, in design units. */
	face({ font, size }: TextStyle, outline: number): GlyphFace {
		const family = font ? `"${familyOf(font)}", sans-serif` : "sans-serif";
		const weight = font?.record.weight ?? "normal";
		const css = `${weight} ${size * this.scale}px ${family}`;
		const key = `${css} ${outline}`;
		let face = this.faces.get(key);
		if (!face) {
			const { scale } = this;
			const baseline = Math.round(size * BASELINE * scale);
			face = new GlyphFace({ css, scale, baseline, outline: outline * scale }, (...room) => this.pageFor(...room));
			this.faces.set(key, face);
		}
		return face;
	}

	/** True if there are more pages than allowed. `reset` must be called then. */
	get isFull(): boolean {
		return this.pages.length > this.pageLimit;
	}

	reset(): void {
		this.resetCount++;
		for (const page of this.pages) page.destroy();
		this.pages = [];
		this.faces.clear();
	}

	/** Sends new letters to the graphics card. */
	upload(renderer: WebGLRenderer): void {
		for (const page of this.pages) page.upload(renderer);
	}

	/**
	 * Allows `SPARE_PAGES` more pages than there are now. Call this after `reset`, when the visible texts have been
	 * painted again.
	 */
	updatePageLimit(): void {
		this.pageLimit = this.pages.length + SPARE_PAGES;
	}

	private pageFor(width: number, height: number): { page: GlyphPage; x: number; y: number } {
		const last = this.pages.at(-1);
		const place = last?.reserve(width, height);
		if (last && place) return { page: last, ...place };

		const page = new GlyphPage();
		this.pages.push(page);
		return { page, ...(page.reserve(width, height) ?? { x: 0, y: 0 }) };
	}
}
