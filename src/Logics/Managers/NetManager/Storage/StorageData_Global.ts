/** Basic data about the player, such as the level and the items. */
export class StorageData_Global {
	playerName = "";
	playerLevel = 1;
	/** Number of each item that the player has, by item id. A missing item counts as 0. */
	itemDict: Record<number, number> = { 1: 20, 2: 200, 3: 0, 4: 0, 5: 0 };
	/** Time at which the next point of power began to grow, in milliseconds. 0 if the power is at its maximum. */
	lastPowerTime = 0;
	/** Time from which offline earnings are counted, in milliseconds. 0 for a new player. */
	lastLoginTime = 0;
	powerAdCount = 0;
	/** Length of the absence for which earnings are on offer, in seconds. 0 if there is no offer. */
	offfilneTimeNum = 0;
}
