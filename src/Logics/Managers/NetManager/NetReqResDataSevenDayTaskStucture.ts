export class StorageData_SevenDayTask {
	/** Every `TSevenTarget`, in the table's order. */
	ids: number[] = [];
	isGetAwards: boolean[] = [];
	/** The chest of each day. */
	isGetDayAwards: boolean[] = [];
	preLoginTime: number | null = null;
	/** The start that last moved the day on. */
	curLoginTime: number | null = null;
	/** The current day, from 0. */
	index: number | null = null;
	/** When the current day began. */
	startTime: number | null = null;
}

export interface Req_SevenDayTask_GetTaskReward {
	configId: number;
}

export interface Req_SevenDayTask_GetDayReward {
	/** From 0. */
	day: number;
}
