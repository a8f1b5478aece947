export class StorageData_LevelTask {
	/** Ids of all level tasks (`TPlayerLevelTask`). `isGetAward` has the same order. */
	ids: number[] = [];
	isGetAward: boolean[] = [];
	isAllDone = false;
}

export interface Req_LevelTask_GetReward {
	configId: number;
}
