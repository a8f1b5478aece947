/** Returns save data as the device stores it: each section as a JSON text with its own key. */
export function storedTexts(save: object): Record<string, string> {
	return Object.fromEntries(Object.entries(save).map(([name, section]) => [`qz__${name}`, JSON.stringify(section)]));
}

/**
 * Part of the save data of a player who has played before. With this data, the game starts without a tap on the start
 * button.
 */
export const RETURNING = { gameOptions: { uid: "", isNewPlayer: false } };
