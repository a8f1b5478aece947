import { readFileSync } from "node:fs";
import { Font } from "fonteditor-core";
import subsetFont from "subset-font";

const BRUSH = "zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal";
const ROUND = "mochiy-pop-one/files/mochiy-pop-one-latin-400-normal";

/** What the title font takes from the round one: a 0 of the brush is a box, its S a 5, and its brackets are hairs. */
const FROM_ROUND = /[!-~×]/;
/** How much larger the round letters are drawn than the brush's. */
const TOO_LARGE = 1.15;

/** Brush letters for titles, with round digits and Latin letters. */
export async function cutTitle(characters: string): Promise<Buffer> {
	const isRound = (character: string) => FROM_ROUND.test(character);
	const [brush, round] = await Promise.all([
		cut(BRUSH, [...characters].filter((character) => !isRound(character)).join("")),
		cut(ROUND, [...characters].filter(isRound).join("")),
	]);
	const title = Font.create(brush, { type: "ttf" });
	const added = Font.create(round, { type: "ttf" });
	added.get().head.unitsPerEm *= TOO_LARGE;
	title.merge(added, { scale: 1 }); // by the ratio of their units
	return title.write({ type: "ttf" }) as Buffer;
}

/** Plain letters; 700 is the weight of texts, 900 that of words in pictures. */
export function cutPlain(characters: string, weight = 700): Promise<Buffer> {
	return cut(`noto-sans-sc/files/noto-sans-sc-chinese-simplified-${weight}-normal`, characters);
}

function cut(source: string, characters: string): Promise<Buffer> {
	return subsetFont(readFileSync(`node_modules/@fontsource/${source}.woff2`), characters, { targetFormat: "truetype" });
}
