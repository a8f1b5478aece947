/** Opening and closing times of the activities. `list` contains them by their id in `TActivity`. */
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
	/** True if there is a new gift that the player has not looked at. */
	isShowRedPoint = false;
	/** Id of the current gift in `TActivityLimitTimeBox`. */
	index = 0;
	/** Time at which the next gift replaces the current gift, in milliseconds. */
	timeStamp = 0;
}
