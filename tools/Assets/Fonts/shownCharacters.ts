import { placeOf, textFiles } from "../textFiles";

/** Characters that the fonts of each bundle need: the letters, digits and signs of an English keyboard. */
const KEYBOARD = Array.from({ length: 95 }, (_, index) => String.fromCharCode(32 + index));

/** Folders whose texts can be visible before the bundle "resources" has loaded. */
const LAUNCH = ["src/mains", "src/Logics/GameProgresses", "src/Components/Pieces", "assets/main_resources"];

/**
 * Place where each character is used, such as "src/main.ts:12". The place of the characters in `KEYBOARD` is "every
 * text".
 */
export type Places = Map<string, string>;

/** Returns the characters that the fonts of each bundle need, by bundle. */
export function shownCharacters(): Record<string, Places> {
	return { main_resources: usedCharacters(LAUNCH), resources: usedCharacters(["src", "assets"]) };
}

/** Returns the needed characters of all bundles as one text. If this text changes, the fonts must be built again. */
export function shownLetters(characters = shownCharacters()): string {
	return Object.values(characters)
		.map((places) => [...places.keys()].sort().join(""))
		.join(" ");
}

/** Returns the characters of all texts in the folders, and all characters of `KEYBOARD`. */
export function usedCharacters(folders: string[]): Places {
	const found: Places = new Map(KEYBOARD.map((character) => [character, "every text"]));
	for (const file of textFiles(folders)) {
		for (const { 0: character, index } of file.text.matchAll(/[^\0-\x7f]/gu)) {
			if (!found.has(character)) found.set(character, placeOf(file, index));
		}
	}
	return found;
}
