import { Font, type TTF } from "fonteditor-core";

/** TrueType font file. Tells which characters the font has and how wide they are. */
export class FontFile {
	/** Line height divided by the font size. */
	readonly lineHeight: number;
	private readonly font: TTF.TTFObject;

	constructor(bytes: Buffer) {
		this.font = Font.create(bytes, { type: "ttf", compound2simple: true }).get();
		const { ascent, descent, lineGap } = this.font.hhea;
		this.lineHeight = (ascent - descent + lineGap) / this.font.head.unitsPerEm;
	}

	/**
	 * Returns whether the font can show the character. Characters with an empty glyph count as missing, except white
	 * space.
	 */
	has(character: string): boolean {
		const glyph = this.glyphOf(character);
		return glyph !== undefined && (/\s/.test(character) || glyph.contours.length > 0);
	}

	/** Returns the width of the character divided by the font size. */
	advance(character: string): number {
		const { advanceWidth } = this.glyphOf(character) ?? this.font.glyf[0];
		return advanceWidth / this.font.head.unitsPerEm;
	}

	private glyphOf(character: string): TTF.Glyph | undefined {
		return this.font.glyf[this.font.cmap[character.codePointAt(0) as number]];
	}
}
