import type { Font } from "../Text/Font";

/** Two bundles may hold the same font cut to other characters, so each file is a family of its own. */
export function familyOf({ record }: Font): string {
	return record.file.replace(/\W/g, "-");
}

export async function loadFont(font: Font): Promise<void> {
	const { file, weight } = font.record;
	const face = new FontFace(familyOf(font), `url("${file}")`, weight === undefined ? {} : { weight: String(weight) });
	try {
		document.fonts.add(await face.load());
	} catch (error) {
		throw new Error(`the font file "${file}" cannot be read: ${(error as Error).message}`);
	}
}
