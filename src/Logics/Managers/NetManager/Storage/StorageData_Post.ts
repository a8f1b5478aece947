/** The post carriages, by `TPost`. */
export class StorageData_Post {
	postCarriageList: Record<number, StorageData_PostCarriage> = {};
}

export class StorageData_PostCarriage {
	/** At home what must be loaded, on a trip what comes back. */
	needSpoils: StorageData_PostSpoils[] = [];
	/** 0: at home. */
	cityId = 0;
	/** When the carriage is back; 0: it is not travelling. */
	finishTime = 0;
	/** The carriage is the player's. */
	isLock = false;
	/** Its `TPost`, written by whoever makes the record. */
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
