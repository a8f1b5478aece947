import { createHash } from "node:crypto";
import { mkdirSync, writeFileSync } from "node:fs";
import subsetFont from "subset-font";
import type { FontRecord } from "../../../src/Engine/Assets/Manifest";
import { BUILT, type BundleParts } from "../BundleParts";
import { cutPlain, cutTitle } from "./cutFonts";
import { FontFile } from "./FontFile";
import type { Places } from "./shownCharacters";

/** Chinese characters all have one width; this one stands for them. */
const WIDE = "灯";

interface Face {
	/** The asset path. */
	path: string;
	family: string;
	weight?: number;
	/** A TrueType file with these characters, as far as the font has them. */
	cut: (characters: string) => Promise<Buffer>;
}

/** Round brush letters for titles, buttons and most labels. Characters that it lacks come from the second. */
const TITLE: Face = {
	path: "Fonts/Title",
	family: "ZCOOL KuaiLe",
	cut: cutTitle,
};
/** Plain letters for small and long texts. */
const TEXT: Face = {
	path: "Fonts/Text",
	family: "Noto Sans SC",
	weight: 700,
	cut: cutPlain,
};

/** Cuts both fonts for each bundle to the characters that it shows. */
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

/** A character without a glyph would vanish from the screen without a word. */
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

/** The advance table; only characters that differ from the most common width stand in it. */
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
