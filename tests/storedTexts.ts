/** Save data as the player's device keeps them: each section as a text under its key. */
export function storedTexts(save: object): Record<string, string> {
	return Object.fromEntries(Object.entries(save).map(([name, section]) => [`qz__${name}`, JSON.stringify(section)]));
}

/** Belongs to the save of whoever has played before: the game begins without a tap. */
export const RETURNING = { gameOptions: { uid: "", isNewPlayer: false } };
