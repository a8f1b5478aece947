/** The travelling trader. */
export class StorageData_Business {
	/** 0 while the trader is here. */
	leaveTime = 0;
	/** 0 while the trader is away. */
	comeInTime = 0;
	/** Empty while the trader is away. */
	needSpoils: StorageDate_BusinessSpoils[] = [];
}

export class StorageDate_BusinessSpoils {
	constructor(
		public itemId: number,
		public needCount: number,
		/** The factor on the price. */
		public rate: number,
	) {}
}
