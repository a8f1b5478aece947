export class StorageData_Market {
	/** The unlocked grids. Filled grids come before empty grids. */
	gridList: StorageData_Market_GridInfo[] = [];
	highPrice = new StorageData_Market_HighPriceInfo();
}

export class StorageData_Market_GridInfo {
	/** Id of the spoils in the grid. 0 if the grid is empty. */
	spoilsTid = 0;
	spoilsCount = 0;
}

/** Spoils for which the market pays more for a limited time. */
export class StorageData_Market_HighPriceInfo {
	highPriceSpoilsTidList: number[] = [];
	highPriceFinishTimeStamp = 0;
}
