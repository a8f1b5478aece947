/** TrueType font file. Tells which characters the font has and how wide they are. */
export class FontFile {
	/** Line height divided by the font size. */
	readonly lineHeight: number;
	private readonly glyphs: Map<number, number>;
	private readonly unitsPerEm: number;

	constructor(private readonly bytes: Buffer) {
		this.unitsPerEm = bytes.readUInt16BE(this.table("head") + 18);
		const header = this.table("hhea");
		const [ascent, descent, gap] = [4, 6, 8].map((at) => bytes.readInt16BE(header + at));
		this.lineHeight = (ascent - descent + gap) / this.unitsPerEm;
		this.glyphs = this.readGlyphs();
	}

	/**
	 * Returns whether the font can show the character. Characters with an empty glyph count as missing, except white
	 * space.
	 */
	has(character: string): boolean {
		const glyph = this.glyphs.get(character.codePointAt(0) as number);
		return glyph !== undefined && (/\s/.test(character) || this.outlineAt(glyph + 1) > this.outlineAt(glyph));
	}

	/** Returns the width of the character divided by the font size. */
	advance(character: string): number {
		const glyph = this.glyphs.get(character.codePointAt(0) as number) ?? 0;
		// Number of glyphs with their own width. All later glyphs are as wide as the last of these.
		const measured = this.bytes.readUInt16BE(this.table("hhea") + 34);
		return this.bytes.readUInt16BE(this.table("hmtx") + Math.min(glyph, measured - 1) * 4) / this.unitsPerEm;
	}

	private outlineAt(glyph: number): number {
		const isLong = this.bytes.readUInt16BE(this.table("head") + 50) === 1;
		const start = this.table("loca");
		return isLong ? this.bytes.readUInt32BE(start + glyph * 4) : this.bytes.readUInt16BE(start + glyph * 2);
	}

	private table(tag: string): number {
		const count = this.bytes.readUInt16BE(4);
		for (let at = 12; at < 12 + count * 16; at += 16) {
			if (this.bytes.toString("latin1", at, at + 4) === tag) return this.bytes.readUInt32BE(at + 8);
		}
		throw new Error(`The font has no "${tag}" table.`);
	}

	/** Returns the glyph numbers by character code. */
	private readGlyphs(): Map<number, number> {
		const start = this.table("cmap");
		const glyphs = new Map<number, number>();
		for (let i = 0; i < this.bytes.readUInt16BE(start + 2); i++) {
			const subtable = start + this.bytes.readUInt32BE(start + 8 + i * 8);
			const format = this.bytes.readUInt16BE(subtable);
			if (format === 4) this.readSegments(subtable, glyphs);
			if (format === 12) this.readGroups(subtable, glyphs);
		}
		return glyphs;
	}

	/** Reads a character table of format 4, which holds codes up to 0xffff. */
	private readSegments(subtable: number, glyphs: Map<number, number>): void {
		const length = this.bytes.readUInt16BE(subtable + 6); // Length of each of the table's four lists, in bytes.
		const [ends, starts, deltas, ranges] = [14, 16 + length, 16 + 2 * length, 16 + 3 * length].map(
			(at) => subtable + at,
		);
		for (let at = 0; at < length; at += 2) {
			const delta = this.bytes.readUInt16BE(deltas + at);
			const range = this.bytes.readUInt16BE(ranges + at);
			const first = this.bytes.readUInt16BE(starts + at);
			const last = Math.min(0xfffe, this.bytes.readUInt16BE(ends + at));
			for (let code = first; code <= last; code++) {
				const listed = range ? this.bytes.readUInt16BE(ranges + at + range + (code - first) * 2) : code;
				if (listed) glyphs.set(code, (listed + delta) & 0xffff);
			}
		}
	}

	/** Reads a character table of format 12, which can also hold codes above 0xffff. */
	private readGroups(subtable: number, glyphs: Map<number, number>): void {
		for (let i = 0; i < this.bytes.readUInt32BE(subtable + 12); i++) {
			const group = subtable + 16 + i * 12;
			const [first, last, glyph] = [0, 4, 8].map((at) => this.bytes.readUInt32BE(group + at));
			for (let code = first; code <= last; code++) glyphs.set(code, glyph + code - first);
		}
	}
}
