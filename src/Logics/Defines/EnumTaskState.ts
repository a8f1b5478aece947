export enum EnumTaskState {
	/** The task has not started. A chest task with a time limit keeps this state until the player starts it. */
	eWaitTimeOpen = 0,
	eUncomplete = 1,
	/** The time limit of the chest task is over. */
	eOverTime = 2,
	eCompleted = 3,
	/** The chest task is complete, but the player has not taken the chest yet. */
	eWaitGet = 4,
	eGet = 5,
}
