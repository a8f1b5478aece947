export enum EnumTaskState {
	/** The task has not started. Only chest tasks with a time limit must be started by the player. */
	eWaitTimeOpen = 0,
	eUncomplete = 1,
	/** The time limit of the chest task is over. */
	eOverTime = 2,
	eCompleted = 3,
	/** The chest task is complete, but the player has not taken the chest yet. */
	eWaitGet = 4,
	eGet = 5,
}
