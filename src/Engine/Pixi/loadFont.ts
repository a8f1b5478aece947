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
	// The browser loads a font faster from its address, but its error does not say whether the file is missing or the
	// connection was lost. Therefore `readAndRetry` reads the file itself after an error, and repeats the request if the
	// connection was lost.
	document.fonts.add(await new FontFace(family, `url("${file}")`, descriptors).load().catch(readAndRetry));
}
