import type { WebGLRenderer } from "pixi.js";
import type { TextStyle } from "../../Text/TextBlock";
import { familyOf } from "../loadFont";
import { GlyphFace } from "./GlyphFace";
import { GlyphPage } from "./GlyphPage";

/** How many pages of letters for texts long gone may gather. */
const SPARE_PAGES = 5;
/** How far letters stand below the middle of the line, as a part of the font size. */
const BASELINE = 0.37;

/** Letters as pictures, each drawn once for its font, size and outline: so a text that changes often costs next to nothing. */
export class Glyphs {
	private readonly faces = new Map<string, GlyphFace>();
	private pages: GlyphPage[] = [];
	/** Pixels per design unit. To be followed by `reset`. */
	scale = 1;
	private mostPages = SPARE_PAGES;
	/** Grows when all letters are forgotten: what was painted before must be painted anew. */
	age = 0;

	/** Letters that are thicker by so much on each side. */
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

	/** Time for `reset`. What is in use fills fewer pages, or else it is granted more. */
	get isFull(): boolean {
		return this.pages.length > this.mostPages;
	}

	reset(): void {
		this.age++;
		for (const page of this.pages) page.destroy();
		this.pages = [];
		this.faces.clear();
	}

	/** Sends new letters to the graphics card. */
	upload(renderer: WebGLRenderer): void {
		for (const page of this.pages) page.upload(renderer);
	}

	/** Called when all that is seen has been painted anew. */
	grantSpace(): void {
		this.mostPages = this.pages.length + SPARE_PAGES;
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
