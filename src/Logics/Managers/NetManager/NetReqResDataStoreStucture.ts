/** State of all stores, by building id. */
export class StorageData_BuildStore {
	stores: Record<number, StorageData_BuildStore_Data> = {};
	isStart = false;
}

type Slots<Value> = (Value | null)[][];

/**
 * State of one store. In the nested lists, the first index is the staff seat, and the second index is the customer seat
 * or the cargo slot. Null means a free seat or slot, except in `cargoTimeStamps`. Free seats and slots are at the end
 * of each list.
 */
export class StorageData_BuildStore_Data {
	/** Ids of the workers, by staff seat. Null for an unlocked seat without a worker. */
	staffs: (number | null)[] = [];

	/** Id of the hero on each customer seat (`THero`). */
	heros: Slots<number> = [];
	/** Item id of the goods that each customer wants. */
	heroTargetIds: Slots<number> = [];
	/** Number of units that each customer still wants to buy. */
	heroTargetCounts: Slots<number> = [];
	/** Uid of each customer. The `hero` section contains the hero's record under this uid. */
	heroUuids: Slots<number> = [];

	/** Number of units that are left in each batch. */
	cargoCounts: Slots<number> = [];
	/** Time at which each batch is ready, in milliseconds. Null if the batch is already ready or the slot is free. */
	cargoTimeStamps: Slots<number> = [];
	isAutos: Slots<boolean> = [];

	level = 1;
	exp = 0;
	/** Gold that the player has not collected yet. */
	profit = 0;
}

export interface Req_Store_AddStaff {
	storeId: number;
	/** Id of the worker. */
	id: number;
	/** Index of the staff seat, from 0. */
	index: number;
}

export type Req_Store_ReplaceStaff = Req_Store_AddStaff;

export interface Req_Store_DelStaff {
	storeId: number;
	index: number;
}

export interface Req_Store_UnlockStaff {
	storeId: number;
}

/** Position of a cargo slot or a customer seat in a store. */
interface StoreSlot {
	storeId: number;
	staffIndex: number;
	index: number;
}

export interface Req_Store_AddCargo extends StoreSlot {
	count: number;
	/** Time at which the batch is ready, in milliseconds. */
	timeStamp: number;
	isAuto: boolean;
}

export interface Req_Store_ProductCargo extends StoreSlot {
	count: number;
}

export interface Req_Store_DelCargo extends StoreSlot {
	/** Time that it takes to produce a batch, in milliseconds. */
	product_time: number;
}

export interface Req_Store_SellCargo {
	storeId: number;
	staffIndex: number;
	cargoIndex: number;
	heroIndex: number;
	heroUuid: number;
	/** Item id of the goods that the customer buys. */
	heroTagetId: number;
}

export interface Req_Store_ChangeAutoSign {
	storeId: number;
	staffIndex: number;
	cargoIndex: number;
	isAuto: boolean;
}

export interface Req_Store_UnlockCargo {
	storeId: number;
	staffIndex: number;
}

export type Req_Store_UnlockHero = Req_Store_UnlockCargo;

export interface Req_Store_AddHero extends StoreSlot {
	/** Id of the hero in `THero`. */
	id: number;
	/** Item id of the goods that the hero wants. */
	targetId: number;
	targetCount: number;
	uuid: number;
}

export type Req_Store_DelHero = StoreSlot;

export interface Req_Store_AddExp {
	storeId: number;
	/** Experience of the store after the gain. `level` is the level after the gain. */
	exp: number;
	level: number;
	/** Gained experience. The player gets the same amount of fame. */
	addExp: number;
}

export interface Req_Store_Skill {
	/** Id of the store or cave. */
	storeId: number;
	/** Index of the skill in the building's list of skills, from 0. */
	index: number;
}

export interface Req_Store_UpdateProfit {
	storeId: number;
	profit: number;
}

export type Req_Store_CollectProfit = Req_Store_UpdateProfit;
