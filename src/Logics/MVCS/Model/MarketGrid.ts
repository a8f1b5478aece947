import type { Item } from "@/Logics/Commons/Item";

export enum EnumMarketGridState {
	/** Cell that cannot be bought yet. The market window does not show such cells. */
	eLock = 0,
	/** Next cell that can be bought. */
	eCanLock = 1,
	/** Cell that the player owns. */
	eUnlock = 2,
}

/** Cell of the market, which can hold one kind of spoils. */
export interface MarketGrid {
	/** Id of the row in `TMarket`. */
	id: number;
	/** Position in the list of cells, from 0. */
	index: number;
	/** Spoils in the cell. Null if the cell is empty. */
	item: Item | null;
	/** Price of the cell. */
	unlockCondition: Item;
	state: EnumMarketGridState;
}
