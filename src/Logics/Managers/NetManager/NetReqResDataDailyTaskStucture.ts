export class StorageData_DailyTask {
	/** The chests for activity points: `TDailyTaskInfo`. */
	activityIds: number[] = [];
	isGetActivityReward: boolean[] = [];
	/** The day's tasks, as in the task store. */
	taskIds: number[] = [];
	isGetTaskReward: boolean[] = [];
	activityPoint = 0;
}

export interface Req_DailyTask_GetReward {
	configId: number;
}

export type Req_DailyTask_GetActivityReward = Req_DailyTask_GetReward;
