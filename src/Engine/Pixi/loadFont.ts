import { readFile, retryIfOffline } from "../Browser/readFile";
import type { Font } from "../Text/Font";

/**
 * Returns the CSS font family of a font. Each font file has its own family, because two bundles may contain the same
 * font with different characters.
 */
export function familyOf({ record }: Font): string {
	return record.file.replace(/\W/g, "-");
}

export async function loadFont(font: Font): Promise<void> {
	const { file, weight } = font.record;
	const family = familyOf(font);
	const descriptors = weight === undefined ? {} : { weight: String(weight) };
	const readAndRetry = async () => {
		const bytes = await retryIfOffline(() => readFile(file, (answer) => answer.arrayBuffer()));
		return new FontFace(family, bytes, descriptors).load();
	};
	// Loads the font from its address first, because this is faster. The error of this request does not say whether the
	// connection was lost, so `readAndRetry` requests the file again after any error.
	document.fonts.add(await new FontFace(family, `url("${file}")`, descriptors).load().catch(readAndRetry));
}
