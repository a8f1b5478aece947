/** The chest task and the six seats for chests; the lists go by seat. */
export class StorageData_TaskBox {
	/** The `TTaskBoxInfo` that is on. */
	taskId: number | null = null;
	/** That its time ran out has been reported. */
	isReport = false;
	/** When the chest is open; null: it isn't opening yet. */
	timeStamps: (number | null)[] = [];
	/** The `TTaskBoxChestInfo`; null or missing: the seat is free. */
	boxId: (number | null)[] = [];
	/** Seconds that it takes to open. */
	unlockTime: (number | null)[] = [];
	/** How many chests may be opening at once. */
	goblinCount = 1;
	/** The extra chest opener is there. */
	isUnlockAdditionalSeat = false;
	/** Free refreshes that are left today; paid ones take it below 0. */
	freeResetBoxTaskCount = 0;
	/** The last refresh. */
	nearResetTaskTimeStamp = 0;
	/** Locked seats, counted from the last. */
	lockSeatCount = 3;
}

export interface Req_TaskBox_AddChest {
	boxId: number;
	/** The first free seat. */
	index: number;
	/** Seconds. */
	unlockTime: number;
}

export interface Req_TaskBox_UnlockChest {
	index: number;
	/** When the chest is open. */
	timeStamp: number;
}

export interface Req_TaskBox_OpenChest {
	index: number;
}

export type Req_TaskBox_DiscardChest = Req_TaskBox_OpenChest;

export interface Req_TaskBox_QuicklyOpenChest {
	index: number;
	/** The price; 0: the chest is open already. */
	diamond: number;
}

export interface Req_TaskBox_RefreshTask {
	/** 0: a free refresh. */
	costDiamond: number;
}
