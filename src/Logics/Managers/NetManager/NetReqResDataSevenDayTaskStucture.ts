export class StorageData_SevenDayTask {
	/** Ids of all goals (`TSevenTarget`). `isGetAwards` has the same order. */
	ids: number[] = [];
	isGetAwards: boolean[] = [];
	/** True for each day whose chest the player has taken. */
	isGetDayAwards: boolean[] = [];
	preLoginTime: number | null = null;
	/** Time at which the current day began, in milliseconds. Always equal to `startTime`. */
	curLoginTime: number | null = null;
	/**
	 * Index of the current day, from 0. The last day is 6, but the index becomes larger if the player plays on past
	 * midnight.
	 */
	index: number | null = null;
	/** Time at which the current day began, in milliseconds. */
	startTime: number | null = null;
}

export interface Req_SevenDayTask_GetTaskReward {
	configId: number;
}

export interface Req_SevenDayTask_GetDayReward {
	/** Index of the day, from 0. */
	day: number;
}
