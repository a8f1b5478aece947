export class StorageData_SevenDayTask {
	/** Ids of all goals (`TSevenTarget`). `isGetAwards` has the same order. */
	ids: number[] = [];
	isGetAwards: boolean[] = [];
	/** For each day, whether the player has taken the reward of the whole day. */
	isGetDayAwards: boolean[] = [];
	preLoginTime: number | null = null;
	/** Always has the same value as `startTime`. */
	curLoginTime: number | null = null;
	/** Index of the current day, from 0. The last day is 6, but the index can become larger. */
	index: number | null = null;
	/** Time at which the goals of the current day were opened, in milliseconds. */
	startTime: number | null = null;
}

export interface Req_SevenDayTask_GetTaskReward {
	configId: number;
}

export interface Req_SevenDayTask_GetDayReward {
	/** Index of the day, from 0. */
	day: number;
}
