/** The monster caves, by building. */
export class StorageData_BuildCave {
	caves: Record<number, StorageData_BuildCave_Data> = {};
	isStart = false;
}

type Places<Value> = (Value | null)[][];

/** One cave. The lists of lists go by staff seat, then by cage; null is free. */
export class StorageData_BuildCave_Data {
	/** The workers; a seat that is unlocked and free holds null. */
	staffs: (number | null)[] = [];
	/** Monsters of each batch, caught or about to be. */
	monsterCounts: Places<number> = [];
	/** When the batch is caught; null: it is, or there is none. */
	monsterTimeStamps: Places<number> = [];
	monsterIds: Places<number> = [];
	isAutos: boolean[][] = [];
	level = 1;
	exp = 0;
}

export interface Req_Cave_AddStaff {
	caveId: number;
	/** The worker. */
	id: number;
	/** The staff seat, from 0. */
	index: number;
}

export interface Req_Cave_ReplaceStaff extends Req_Cave_AddStaff {
	/** What the worker before bred. */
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

/** A cage at one staff seat. */
interface Cage {
	caveId: number;
	staffIndex: number;
	index: number;
	monsterId: number;
}

export interface Req_Cave_AddMonster extends Cage {
	count: number;
	/** When the batch is caught. */
	timeStamp: number;
	isAuto: boolean;
}

export interface Req_Cave_ProductMonster extends Cage {
	count: number;
}

export interface Req_Cave_DelMonster extends Cage {
	/** Milliseconds that a batch takes. */
	product_time: number;
	/** The batch was caught already, so its monsters go too. */
	isDel: boolean;
}

/** One monster of the batch goes to the arena. */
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
	/** Experience and level after the gain. */
	exp: number;
	level: number;
	/** The gain, which the player gets too. */
	addExp: number;
}

export interface Req_OfflineReward {
	/** Gold and fame, by item. */
	rewardData: Record<number, number>;
	/** Doubled for an ad. */
	isDouble: boolean;
}
