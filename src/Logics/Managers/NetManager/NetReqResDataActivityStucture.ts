/** When each activity is open, by `TActivity`. */
export class StorageData_Activity {
	isOpen = true;
	list: Record<number, StorageData_ActivityDetail> = {};
}

export class StorageData_ActivityDetail {
	startTime = 0;
	closeTime = 0;
	isClose = false;
	isOpen = false;
}

export class StorageData_ActivityFirstCharge {
	isCharge = false;
	isGet = false;
}

export class StorageData_ActivityLimitTimeGift {
	/** There is a gift that the player hasn't looked at. */
	isShowRedPoint = false;
	/** The `TActivityLimitTimeBox` on offer. */
	index = 0;
	/** When the next one takes its place. */
	timeStamp = 0;
}
