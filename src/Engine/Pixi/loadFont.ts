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
	// Loading the font directly from its address is faster. If this fails, `readAndRetry` reads the file and tries again
	// while the connection is lost.
	document.fonts.add(await new FontFace(family, `url("${file}")`, descriptors).load().catch(readAndRetry));
}
