export class StorageData_Market {
	/** Cells that the player owns. Cells with spoils come before empty cells. */
	gridList: StorageData_Market_GridInfo[] = [];
	highPrice = new StorageData_Market_HighPriceInfo();
}

export class StorageData_Market_GridInfo {
	/** Id of the spoils in the cell. 0 if the cell is empty. */
	spoilsTid = 0;
	spoilsCount = 0;
}

/** Spoils for which the market pays more for a limited time. */
export class StorageData_Market_HighPriceInfo {
	highPriceSpoilsTidList: number[] = [];
	highPriceFinishTimeStamp = 0;
}
