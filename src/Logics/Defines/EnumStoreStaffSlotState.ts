/** A staff seat of a store or cave. Below `eEmployed` nobody works there. */
export enum EnumStoreStaffSlotState {
	/** The building's level is too low. */
	eLevelLock = 0,
	/** Waits to be paid for. */
	eWaitUnlock = 1,
	/** Open and free. */
	eUnlock = 2,
	eEmployed = 3,
}
