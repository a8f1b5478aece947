import { placeOf, textFiles } from "../textFiles";

/** Every letter, digit and sign of a keyboard: numbers and names can hold any. */
const KEYBOARD = Array.from({ length: 95 }, (_, index) => String.fromCharCode(32 + index));

/** What can stand on the screen before the bundle "resources" is there. */
const LAUNCH = ["src/mains", "src/Logics/GameProgresses", "src/Components/Pieces", "assets/main_resources"];

/** Characters, each with the place where it first stands. */
export type Places = Map<string, string>;

/** The characters that each bundle's fonts must have. */
export function shownCharacters(): Record<string, Places> {
	return { main_resources: usedCharacters(LAUNCH), resources: usedCharacters(["src", "assets"]) };
}

/** The same as one text. When it changes, the fonts have to be cut anew. */
export function shownLetters(characters = shownCharacters()): string {
	return Object.values(characters)
		.map((places) => [...places.keys()].sort().join(""))
		.join(" ");
}

/** The characters of all texts in the files below the folders. */
export function usedCharacters(folders: string[]): Places {
	const found: Places = new Map(KEYBOARD.map((character) => [character, "every text"]));
	for (const file of textFiles(folders)) {
		for (const { 0: character, index } of file.text.matchAll(/[^\0-\x7f]/gu)) {
			if (!found.has(character)) found.set(character, placeOf(file, index));
		}
	}
	return found;
}
