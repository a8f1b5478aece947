export class StorageData_Shop {
	/** The recharge tiers that were bought before. */
	rechargeIds: number[] = [];
	/** `openTime` -1: the ad was watched; later than now: cooling down. */
	adChest: StorageData_ShopChestInfo[] = [
		{ id: 1, openTime: 0 },
		{ id: 2, openTime: 0 },
		{ id: 3, openTime: 0 },
	];
	freeChest: StorageData_ShopChestInfo = { id: 1, openTime: 0 };
	/** The two on offer. */
	diamondChest = [1, 2];
}

export interface StorageData_ShopChestInfo {
	/** Its row in the table of the chest's kind. */
	id: number;
	openTime: number;
}
