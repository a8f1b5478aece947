declare module "subset-font" {
	interface Options {
		targetFormat?: "truetype" | "woff" | "woff2";
	}
	/** Cuts a font down to the characters of the text; one without a glyph is left out silently. */
	export default function subsetFont(font: Buffer, text: string, options?: Options): Promise<Buffer>;
}
