/** The workers who are hired, by `TWorker`. */
export class StorageData_WorkersInfo {
	workers: Record<number, StorageData_Worker> = {};
}

export class StorageData_Worker {
	/** The reward for hiring has not been taken yet. */
	hasReward = true;
	/** The building where the worker works; 0: none. */
	storeId = 0;
	lv = 0;
	exp = 0;
	/** One for each skill of the worker's row, in that order. */
	skillLvs: [level: number, exp: number][] = [];
}
