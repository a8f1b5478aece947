export class StorageData_Shop {
	/** Ids of the recharge offers that the player has bought at least once. */
	rechargeIds: number[] = [];
	/**
	 * Chests that the player opens after watching an ad. `openTime` is -1 if the ad was watched. While the player must
	 * wait for the next ad, `openTime` is the end of the waiting time, in milliseconds.
	 */
	adChest: StorageData_ShopChestInfo[] = [
		{ id: 1, openTime: 0 },
		{ id: 2, openTime: 0 },
		{ id: 3, openTime: 0 },
	];
	freeChest: StorageData_ShopChestInfo = { id: 1, openTime: 0 };
	/** Ids of the two diamond chests on offer. */
	diamondChest = [1, 2];
}

export interface StorageData_ShopChestInfo {
	/** Id of the chest in the table for its type. */
	id: number;
	openTime: number;
}
