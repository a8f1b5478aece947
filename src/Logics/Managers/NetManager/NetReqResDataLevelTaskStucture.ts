export class StorageData_LevelTask {
	/** Every `TPlayerLevelTask`, in the table's order. */
	ids: number[] = [];
	isGetAward: boolean[] = [];
	isAllDone = false;
}

export interface Req_LevelTask_GetReward {
	configId: number;
}
