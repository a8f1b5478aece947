declare module "subset-font" {
	interface Options {
		targetFormat?: "truetype" | "woff" | "woff2";
	}
	/**
	 * Returns a copy of the font with only the characters of the text. Silently leaves out characters that have no glyph.
	 */
	export default function subsetFont(font: Buffer, text: string, options?: Options): Promise<Buffer>;
}
