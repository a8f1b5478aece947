/** Post carriages, by their id in `TPost`. */
export class StorageData_Post {
	postCarriageList: Record<number, StorageData_PostCarriage> = {};
}

export class StorageData_PostCarriage {
	/** At home: the spoils that must be loaded. On a trip: the reward that the carriage brings back. */
	needSpoils: StorageData_PostSpoils[] = [];
	/** Id of the city to which the carriage travels. 0 if the carriage is at home. */
	cityId = 0;
	/** Time at which the carriage comes back, in milliseconds. 0 if the carriage is not on a trip. */
	finishTime = 0;
	/** True if the player owns the carriage, although the name says the opposite. */
	isLock = false;
	/** Id of the carriage in `TPost`. This field has no default value: the code that creates the record must set it. */
	declare carriageTid: number;
}

export class StorageData_PostSpoils {
	itemId: number;
	needCount: number;
	hasCount = 0;

	constructor(itemId: number, needCount: number) {
		this.itemId = itemId;
		this.needCount = needCount;
	}
}
