/** The player's purse and level. Times of all saved records are milliseconds of the game clock. */
export class StorageData_Global {
	playerName = "";
	playerLevel = 1;
	/** Every item that the player holds, by its id; a missing one counts as 0. */
	itemDict: Record<number, number> = { 1: 20, 2: 200, 3: 0, 4: 0, 5: 0 };
	/** When the power that is growing began to; 0: there is no room for more. */
	lastPowerTime = 0;
	/** When the game last went to the background; 0: never. */
	lastLoginTime = 0;
	powerAdCount = 0;
	/** Seconds away, held from the offer of the offline earnings until they are taken. */
	offfilneTimeNum = 0;
}
