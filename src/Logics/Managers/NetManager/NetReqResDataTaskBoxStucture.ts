/** State of the chest task and of the chest seats. In each list, the index is the seat. */
export class StorageData_TaskBox {
	/** Id of the current chest task in `TTaskBoxInfo`. */
	taskId: number | null = null;
	/** True if analytics has already been told that the chest task's time ran out. */
	isReport = false;
	/** Time at which each chest has finished opening, in milliseconds. Null if the opening has not begun. */
	timeStamps: (number | null)[] = [];
	/** Id of each chest in `TTaskBoxChestInfo`. Null or missing if the seat is free. */
	boxId: (number | null)[] = [];
	/** Time that it takes to open each chest, in seconds. */
	unlockTime: (number | null)[] = [];
	/** Number of chests that can be opened at the same time. */
	goblinCount = 1;
	/** True if the player can open two chests at the same time. */
	isUnlockAdditionalSeat = false;
	/** Number of free refreshes of the chest task that are left. Can be negative after paid refreshes. */
	freeResetBoxTaskCount = 0;
	/** Time when the chest task was last refreshed, in milliseconds. */
	nearResetTaskTimeStamp = 0;
	/** Number of locked chest seats. The last seats are the locked seats. */
	lockSeatCount = 3;
}

export interface Req_TaskBox_AddChest {
	boxId: number;
	/** Index of the seat for the chest: the first free seat. */
	index: number;
	/** Time that it takes to open the chest, in seconds. */
	unlockTime: number;
}

export interface Req_TaskBox_UnlockChest {
	index: number;
	/** Time at which the chest has finished opening, in milliseconds. */
	timeStamp: number;
}

export interface Req_TaskBox_OpenChest {
	index: number;
}

export type Req_TaskBox_DiscardChest = Req_TaskBox_OpenChest;

export interface Req_TaskBox_QuicklyOpenChest {
	index: number;
	/** Price in diamonds. 0 if the chest has finished opening. */
	diamond: number;
}

export interface Req_TaskBox_RefreshTask {
	/** Price in diamonds. 0 for a free refresh. */
	costDiamond: number;
}
