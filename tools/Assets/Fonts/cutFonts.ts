import { readFileSync } from "node:fs";
import { Font } from "fonteditor-core";
import subsetFont from "subset-font";

const BRUSH = "zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal";
const ROUND = "mochiy-pop-one/files/mochiy-pop-one-latin-400-normal";

/**
 * Characters that the title font takes from the round font, because some of them are hard to read in the brush font.
 */
const FROM_ROUND = /[!-~×]/;
/**
 * Factor by which the letters of the round font are made smaller. Otherwise they would look larger than the brush
 * letters.
 */
const ROUND_FONT_SCALE = 1.15;

/** Returns a title font with only these characters. */
export async function cutTitle(characters: string): Promise<Buffer> {
	const isRound = (character: string) => FROM_ROUND.test(character);
	const [brush, round] = await Promise.all([
		cut(BRUSH, [...characters].filter((character) => !isRound(character)).join("")),
		cut(ROUND, [...characters].filter(isRound).join("")),
	]);
	const title = Font.create(brush, { type: "ttf" });
	const added = Font.create(round, { type: "ttf" });
	added.get().head.unitsPerEm *= ROUND_FONT_SCALE;
	title.merge(added, { scale: 1 }); // Converts the round letters to the units of the brush font.
	return title.write({ type: "ttf" }) as Buffer;
}

/** Returns a plain font with only these characters. Texts use the weight 700, words in pictures use 900. */
export function cutPlain(characters: string, weight = 700): Promise<Buffer> {
	return cut(`noto-sans-sc/files/noto-sans-sc-chinese-simplified-${weight}-normal`, characters);
}

function cut(source: string, characters: string): Promise<Buffer> {
	return subsetFont(readFileSync(`node_modules/@fontsource/${source}.woff2`), characters, { targetFormat: "truetype" });
}
