export class StorageData_NoviceTask {
	/** Id of the current task. Null before the first task and after the last task. */
	taskId: number | null = null;
	isAllDone = false;
}

export interface Req_NoviceTask_GetReward {
	configId: number;
}
