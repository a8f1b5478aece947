/** State of the activities. `list` contains the activities by their id in `TActivity`. */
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
	/** True after a new gift has replaced an earlier gift, until the player looks at the new gift. */
	isShowRedPoint = false;
	/** Id of the current gift in `TActivityLimitTimeBox`. */
	index = 0;
	/** Time at which the offer of the current gift ends, in milliseconds. */
	timeStamp = 0;
}
