export class StorageData_NoviceTask {
	/** The task on offer; null before the first and after the last. */
	taskId: number | null = null;
	isAllDone = false;
}

export interface Req_NoviceTask_GetReward {
	configId: number;
}
