import type { Item } from "@/Logics/Commons/Item";

export enum EnumMarketGridState {
	/** Behind the next one; never shown. */
	eLock = 0,
	/** The next one that can be bought. */
	eCanLock = 1,
	/** The player's. */
	eUnlock = 2,
}

/** A place for spoils in the market. */
export interface MarketGrid {
	/** Its `TMarket`. */
	id: number;
	/** Its place in the list. */
	index: number;
	/** The spoils in it. */
	item: Item | null;
	/** Its price. */
	unlockCondition: Item;
	state: EnumMarketGridState;
}
