/** The stores, by building. */
export class StorageData_BuildStore {
	stores: Record<number, StorageData_BuildStore_Data> = {};
	isStart = false;
}

type Places<Value> = (Value | null)[][];

/**
 * One store. The lists of lists go by staff seat, then by customer seat or goods place; null is free. What is unlocked
 * comes first, and what is taken before what is free.
 */
export class StorageData_BuildStore_Data {
	/** The workers; a seat that is unlocked and free holds null. */
	staffs: (number | null)[] = [];

	/** The `THero` on each customer seat. */
	heros: Places<number> = [];
	/** The goods that the customer wants. */
	heroTargetIds: Places<number> = [];
	/** How many more the customer will buy. */
	heroTargetCounts: Places<number> = [];
	/** The customer's uid in the hero section. */
	heroUuids: Places<number> = [];

	/** What is left of each batch. */
	cargoCounts: Places<number> = [];
	/** When the batch is ready; null: it is, or there is none. */
	cargoTimeStamps: Places<number> = [];
	isAutos: Places<boolean> = [];

	level = 1;
	exp = 0;
	/** Gold that waits to be collected. */
	profit = 0;
}

export interface Req_Store_AddStaff {
	storeId: number;
	/** The worker. */
	id: number;
	/** The staff seat, from 0. */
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

/** A place for goods or a customer at one staff seat. */
interface StorePlace {
	storeId: number;
	staffIndex: number;
	index: number;
}

export interface Req_Store_AddCargo extends StorePlace {
	count: number;
	/** When the batch is ready. */
	timeStamp: number;
	isAuto: boolean;
}

export interface Req_Store_ProductCargo extends StorePlace {
	count: number;
}

export interface Req_Store_DelCargo extends StorePlace {
	/** Milliseconds that a batch takes. */
	product_time: number;
}

export interface Req_Store_SellCargo {
	storeId: number;
	staffIndex: number;
	cargoIndex: number;
	heroIndex: number;
	heroUuid: number;
	/** The goods that the buyer wants. */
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

export interface Req_Store_AddHero extends StorePlace {
	/** The `THero`. */
	id: number;
	/** The goods that the hero wants. */
	targetId: number;
	targetCount: number;
	uuid: number;
}

export type Req_Store_DelHero = StorePlace;

export interface Req_Store_AddExp {
	storeId: number;
	/** Experience and level after the gain. */
	exp: number;
	level: number;
	/** The gain, which the player gets too. */
	addExp: number;
}

export interface Req_Store_Skill {
	/** A store or a cave. */
	storeId: number;
	/** The skill's place in the building's row. */
	index: number;
}

export interface Req_Store_UpdateProfit {
	storeId: number;
	profit: number;
}

export type Req_Store_CollectProfit = Req_Store_UpdateProfit;
