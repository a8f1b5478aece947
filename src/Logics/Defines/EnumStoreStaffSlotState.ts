/** States of a staff seat in a store or a cave. A worker has the seat only in the state `eEmployed`. */
export enum EnumStoreStaffSlotState {
	/** The level of the building is too low for this seat. */
	eLevelLock = 0,
	/** The player must unlock the seat with gold first. */
	eWaitUnlock = 1,
	/** The seat is unlocked and free. */
	eUnlock = 2,
	eEmployed = 3,
}
