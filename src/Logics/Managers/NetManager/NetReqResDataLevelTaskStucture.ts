export class StorageData_LevelTask {
	/** Ids of all level tasks (`TPlayerLevelTask`), in the order of the table. */
	ids: number[] = [];
	isGetAward: boolean[] = [];
	isAllDone = false;
}

export interface Req_LevelTask_GetReward {
	configId: number;
}
