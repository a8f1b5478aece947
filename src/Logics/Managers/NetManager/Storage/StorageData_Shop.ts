export class StorageData_Shop {
	/** Ids of the recharge offers that the player has bought at least once. */
	rechargeIds: number[] = [];
	/**
	 * Chests that cost an ad card. `openTime` is the time from which the player can pay, in milliseconds. -1 means that
	 * the player has paid.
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
	/** Id of the chest in `TShopFree` or `TShopAd`. */
	id: number;
	openTime: number;
}
