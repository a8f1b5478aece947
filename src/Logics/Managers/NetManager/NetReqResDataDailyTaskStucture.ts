export class StorageData_DailyTask {
	/** Ids of the chests that the player opens with activity points (`TDailyTaskInfo`). */
	activityIds: number[] = [];
	isGetActivityReward: boolean[] = [];
	/** Ids of today's tasks, in the same order as in the `task` section. */
	taskIds: number[] = [];
	isGetTaskReward: boolean[] = [];
	activityPoint = 0;
}

export interface Req_DailyTask_GetReward {
	configId: number;
}

export type Req_DailyTask_GetActivityReward = Req_DailyTask_GetReward;
