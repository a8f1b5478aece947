/** State of the travelling trader. */
export class StorageData_Business {
	/** Time at which the trader left, in milliseconds. 0 while the trader is in the town. */
	leaveTime = 0;
	/** Time at which the trader came, in milliseconds. 0 while the trader is away. */
	comeInTime = 0;
	/** Spoils that the trader wants to buy. Empty while the trader is away. */
	needSpoils: StorageDate_BusinessSpoils[] = [];
}

export class StorageDate_BusinessSpoils {
	constructor(
		public itemId: number,
		public needCount: number,
		/** Factor by which the normal price is multiplied. */
		public rate: number,
	) {}
}
