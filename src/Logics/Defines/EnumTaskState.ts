export enum EnumTaskState {
	/** Not started: a chest task with a time limit waits here for the player. */
	eWaitTimeOpen = 0,
	eUncomplete = 1,
	/** A chest task whose time ran out. */
	eOverTime = 2,
	eCompleted = 3,
	/** A chest task that is done, with its chest still to be taken. */
	eWaitGet = 4,
	eGet = 5,
}
