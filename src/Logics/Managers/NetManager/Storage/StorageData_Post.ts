/** Post carriages, by their id in `TPost`. */
export class StorageData_Post {
	postCarriageList: Record<number, StorageData_PostCarriage> = {};
}

/** Post carriage. A trip ends when the player takes the reward, not when the carriage comes back. */
export class StorageData_PostCarriage {
	/** Spoils that the player must load. After the departure, this list contains the reward of the trip. */
	needSpoils: StorageData_PostSpoils[] = [];
	/** Id of the city of the current trip. 0 if there is no trip. */
	cityId = 0;
	/** Time at which the carriage comes back, in milliseconds. 0 if there is no trip. */
	finishTime = 0;
	/** True if the player owns the carriage, although the name says the opposite. */
	isLock = false;
	/** Id of the carriage in `TPost`. Must be set for each new record. */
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
