import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { cutPlain, cutTitle } from "../Fonts/cutFonts";

const CUTS = [cutTitle, (characters: string) => cutPlain(characters, 900)];
/** File that decides how the fonts look. If this file changes, the fonts get new names and are built again. */
const RECIPE = "tools/Assets/Fonts/cutFonts.ts";

/**
 * Writes the fonts for the words in the drawings, with only the characters of these words. Returns the paths of the
 * font files for the SVG renderer.
 */
export async function pictureFonts(svgs: string[]): Promise<string[]> {
	const words = svgs.flatMap((svg) => svg.match(/>[^<]+</g) ?? []).join("");
	const wanted = [...new Set(words)].sort().join("");
	const name = createHash("sha1").update(wanted).update(readFileSync(RECIPE)).digest("hex").slice(0, 12);
	mkdirSync(".cache/fonts", { recursive: true });
	return Promise.all(
		CUTS.map(async (cut, index) => {
			const file = `.cache/fonts/${name}-${index}.ttf`;
			if (!existsSync(file)) writeFileSync(file, await cut(wanted));
			return file;
		}),
	);
}
