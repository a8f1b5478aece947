/** State of all monster caves. */
export class StorageData_BuildCave {
	caves: Record<number, StorageData_BuildCave_Data> = {};
	isStart = false;
}

type Cages<Value> = (Value | null)[][];

/**
 * State of one monster cave. In the nested lists, the first index is the staff seat, and the second index is the cage.
 * Null means an empty cage, except in `monsterTimeStamps`.
 */
export class StorageData_BuildCave_Data {
	/** Ids of the workers, by staff seat. Null for an unlocked seat without a worker. */
	staffs: (number | null)[] = [];
	/** Number of monsters in each batch, also while the worker is still catching them. */
	monsterCounts: Cages<number> = [];
	/** Time at which each batch is ready, in milliseconds. Null if the batch is already ready or the cage is empty. */
	monsterTimeStamps: Cages<number> = [];
	monsterIds: Cages<number> = [];
	isAutos: boolean[][] = [];
	level = 1;
	exp = 0;
}

export interface Req_Cave_AddStaff {
	caveId: number;
	/** Id of the worker. */
	id: number;
	/** Index of the staff seat, from 0. */
	index: number;
}

export interface Req_Cave_ReplaceStaff extends Req_Cave_AddStaff {
	/** Id of the monster that the previous worker catches (`TMonster`). */
	monsterId: number;
}

export interface Req_Cave_DelStaff {
	caveId: number;
	index: number;
	monsterId: number;
}

export interface Req_Cave_UnlockStaff {
	caveId: number;
}

/** Position of a cage in a cave, and the id of the cage's monsters in `TMonster`. */
interface Cage {
	caveId: number;
	staffIndex: number;
	index: number;
	monsterId: number;
}

export interface Req_Cave_AddMonster extends Cage {
	count: number;
	/** Time at which the batch is ready, in milliseconds. */
	timeStamp: number;
	isAuto: boolean;
}

export interface Req_Cave_ProductMonster extends Cage {
	count: number;
}

export interface Req_Cave_DelMonster extends Cage {
	/** Time that it takes to catch a batch, in milliseconds. */
	product_time: number;
	/** True if the batch was ready. Its monsters are then removed from the player's free monsters. */
	isDel: boolean;
}

/** Cage from which one monster moves to the arena. */
export type Req_Cave_SellMonster = Cage;

export interface Req_Cave_UnlockMonster {
	caveId: number;
	staffIndex: number;
}

export interface Req_Cave_ChangeAutoSign {
	caveId: number;
	staffIndex: number;
	monsterIndex: number;
	isAuto: boolean;
}

export interface Req_Cave_AddExp {
	caveId: number;
	/** Experience of the cave after the gain. `level` is the level after the gain. */
	exp: number;
	level: number;
	/** Gained experience. The player gets the same amount of fame. */
	addExp: number;
}

export interface Req_OfflineReward {
	/** Amounts of gold and fame, by item id. */
	rewardData: Record<number, number>;
	/** True if the player pays an ad card to double the reward. */
	isDouble: boolean;
}
