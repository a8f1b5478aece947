/** Hired workers, by their id in `TWorker`. */
export class StorageData_WorkersInfo {
	workers: Record<number, StorageData_Worker> = {};
}

export class StorageData_Worker {
	/** True if the player can take the reward for hiring this worker. */
	hasReward = true;
	/**
	 * Id of the building in which the worker works. 0 if the worker has no workplace. Also 0 after `ResetWorker`,
	 * although the worker keeps the staff seat.
	 */
	storeId = 0;
	lv = 0;
	exp = 0;
	/** Level and experience of each skill, in the order of the worker's skills in `TWorker`. */
	skillLvs: [level: number, exp: number][] = [];
}
