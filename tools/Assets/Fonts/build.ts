import { createHash } from "node:crypto";
import { mkdirSync, writeFileSync } from "node:fs";
import subsetFont from "subset-font";
import type { FontRecord } from "../../../src/Engine/Assets/Manifest";
import { BUILT, type BundleParts } from "../BundleParts";
import { cutPlain, cutTitle } from "./cutFonts";
import { FontFile } from "./FontFile";
import type { Places } from "./shownCharacters";

/** Example of a Chinese character. In a font, all Chinese characters have the same width. */
const WIDE = "灯";

interface Face {
	/** Name under which the game loads the font. */
	path: string;
	family: string;
	weight?: number;
	/** Returns a TrueType file with these characters. Characters that the font does not have are left out. */
	cut: (characters: string) => Promise<Buffer>;
}

/** Font for titles, buttons and most labels. */
const TITLE: Face = {
	path: "Fonts/Title",
	family: "ZCOOL KuaiLe",
	cut: cutTitle,
};
/** Font for small and long texts. */
const TEXT: Face = {
	path: "Fonts/Text",
	family: "Noto Sans SC",
	weight: 700,
	cut: cutPlain,
};

/** Writes both fonts for each bundle, with only the characters that the bundle needs. */
export default async function buildFonts(characters: Record<string, Places>): Promise<BundleParts> {
	const parts: BundleParts = {};
	for (const [bundle, places] of Object.entries(characters)) {
		const wanted = [...places.keys()].sort().join("");
		const [title, text] = await Promise.all([measure(TITLE, wanted), measure(TEXT, wanted)]);
		checkGlyphs(places, [title, text]);
		parts[bundle] = {
			fonts: {
				[TITLE.path]: { ...(await write(TITLE, wanted, bundle)), ...widths(wanted, [title, text]) },
				[TEXT.path]: { ...(await write(TEXT, wanted, bundle)), ...widths(wanted, [text, title]) },
			},
		};
	}
	return parts;
}

async function measure({ cut }: Face, wanted: string): Promise<FontFile> {
	return new FontFile(await cut(wanted + WIDE));
}

/** Throws an error if a character has no glyph in any of the fonts. */
export function checkGlyphs(places: Places, fonts: FontFile[]): void {
	for (const [character, place] of places) {
		if (fonts.some((font) => font.has(character))) continue;
		const code = character.codePointAt(0)?.toString(16).toUpperCase();
		throw new Error(`No font has a glyph for "${character}" (U+${code}) in ${place}. Use another character there.`);
	}
}

async function write({ family, weight, cut }: Face, wanted: string, bundle: string) {
	const font = await subsetFont(await cut(wanted), wanted, { targetFormat: "woff2" });
	const version = createHash("sha1").update(font).digest("hex").slice(0, 8);
	const file = `fonts/${family.replaceAll(" ", "")}-${version}.woff2`;
	mkdirSync(`${BUILT}/${bundle}/fonts`, { recursive: true });
	writeFileSync(`${BUILT}/${bundle}/${file}`, font);
	return { file, family, weight };
}

/**
 * Returns the line height and the widths of the characters, divided by the font size. Characters that are not in
 * `advances` have the width `missing`.
 */
function widths(wanted: string, [font, fallback]: FontFile[]): Pick<FontRecord, "advances" | "missing" | "lineHeight"> {
	const missing = round(font.advance(WIDE));
	const advances: FontRecord["advances"] = {};
	for (const character of wanted) {
		const advance = round((font.has(character) ? font : fallback).advance(character));
		if (advance !== missing) advances[character] = advance;
	}
	return { advances, missing, lineHeight: round(font.lineHeight) };
}

function round(value: number): number {
	return Math.round(value * 1000) / 1000;
}
