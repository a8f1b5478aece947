import { persistently, readFile } from "../Browser/readFile";
import type { Font } from "../Text/Font";

/** Two bundles may hold the same font cut to other characters, so each file is a family of its own. */
export function familyOf({ record }: Font): string {
	return record.file.replace(/\W/g, "-");
}

export async function loadFont(font: Font): Promise<void> {
	const { file, weight } = font.record;
	const family = familyOf(font);
	const look = weight === undefined ? {} : { weight: String(weight) };
	const again = async () => {
		const bytes = await persistently(() => readFile(file, (answer) => answer.arrayBuffer()));
		return new FontFace(family, bytes, look).load();
	};
	// The browser reads it faster by itself, but doesn't say whether the file is missing or was lost on the way.
	document.fonts.add(await new FontFace(family, `url("${file}")`, look).load().catch(again));
}
