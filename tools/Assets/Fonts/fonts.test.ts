/*
 * Checks that missing characters are found before players could see gaps in a text. The tests
 * cover the error for a missing glyph, the merging of two fonts into the title font, and the
 * character list of the launch window.
 */
import { readFileSync } from "node:fs";
import subsetFont from "subset-font";
import { expect, test } from "vitest";
import launchWindow from "../../../assets/main_resources/Windows/WinLaunch.prefab";
import type { NodePlan } from "../../../src/Engine/Prefab/Plan";
import { checkGlyphs } from "./build";
import { cutTitle } from "./cutFonts";
import { FontFile } from "./FontFile";
import { shownCharacters } from "./shownCharacters";

const LATIN = "node_modules/@fontsource/zcool-kuaile/files/zcool-kuaile-latin-400-normal.woff2";

test("a character without a glyph throws an error with the character and its place", async () => {
	// This font file has no Chinese characters, and `subsetFont` drops "灯" without an error.
	const cut = await subsetFont(readFileSync(LATIN), "A1 灯", { targetFormat: "truetype" });
	const font = new FontFile(cut);
	const good = new Map([..."A1 "].map((character) => [character, "a.ts:1"]));

	// The space has an empty glyph but must still count as present.
	expect(() => checkGlyphs(good, [font])).not.toThrow();
	expect(() => checkGlyphs(new Map([...good, ["灯", "b.json:7"]]), [font])).toThrow(/"灯" \(U\+706F\) in b\.json:7/);
});

test("the title font has round digits and brush letters, and the line height of the brush font", async () => {
	// "灯" alone takes nothing from the round font, so the second font shows the line height before
	// round characters are added.
	const [title, brush] = [new FontFile(await cutTitle("0灯")), new FontFile(await cutTitle("灯"))];
	expect([..."0灯"].map((character) => title.has(character))).toEqual([true, true]);
	expect(title.lineHeight).toBe(brush.lineHeight);
});

test("the fonts of the launch window have all characters of its texts", () => {
	const { main_resources } = shownCharacters();
	expect([...wordsOf(launchWindow as NodePlan)].filter((character) => !main_resources.has(character))).toEqual([]);
});

function wordsOf({ components, children }: NodePlan): string {
	// Line breaks need no glyph and are not in the character list, so they would be reported as
	// missing.
	const own = components.map(({ fields }) => String(fields.text ?? "").replaceAll("\n", ""));
	return [...own, ...children.map(wordsOf)].join("");
}
