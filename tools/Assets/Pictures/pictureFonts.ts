import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync } from "node:fs";
import { cutPlain, cutTitle } from "../Fonts/cutFonts";
import { writeWhole } from "../writeWhole";

const CUTS = [cutTitle, (characters: string) => cutPlain(characters, 900)];
/** File with the code that makes the fonts. If this file changes, the fonts are built again. */
const RECIPE = "tools/Assets/Fonts/cutFonts.ts";

/** Writes fonts with the characters that the drawings contain. Returns the paths of the font files. */
export async function pictureFonts(svgs: string[]): Promise<string[]> {
	const words = svgs.flatMap((svg) => svg.match(/>[^<]+</g) ?? []).join("");
	const wanted = [...new Set(words)].sort().join("");
	const name = createHash("sha1").update(wanted).update(readFileSync(RECIPE)).digest("hex").slice(0, 12);
	mkdirSync(".cache/fonts", { recursive: true });
	return Promise.all(
		CUTS.map(async (cut, index) => {
			const file = `.cache/fonts/${name}-${index}.ttf`;
			if (!existsSync(file)) writeWhole(file, await cut(wanted));
			return file;
		}),
	);
}
