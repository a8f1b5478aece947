import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { cutPlain, cutTitle } from "../Fonts/cutFonts";

const CUTS = [cutTitle, (characters: string) => cutPlain(characters, 900)];
/** A change there makes other files of the same characters. */
const RECIPE = "tools/Assets/Fonts/cutFonts.ts";

/** The fonts for the words in drawings, cut to their characters, as files that the SVG renderer can read. */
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
