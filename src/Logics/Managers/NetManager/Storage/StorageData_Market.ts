export class StorageData_Market {
	/** The grids that are unlocked; occupied ones come first. */
	gridList: StorageData_Market_GridInfo[] = [];
	highPrice = new StorageData_Market_HighPriceInfo();
}

export class StorageData_Market_GridInfo {
	/** 0: empty. */
	spoilsTid = 0;
	spoilsCount = 0;
}

/** The spoils that are paid better for a while. */
export class StorageData_Market_HighPriceInfo {
	highPriceSpoilsTidList: number[] = [];
	highPriceFinishTimeStamp = 0;
}
