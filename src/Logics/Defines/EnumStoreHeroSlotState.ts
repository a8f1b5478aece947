/** States of a customer seat in a store. */
export enum EnumStoreHeroSlotState {
	/** The player must unlock the seat with gold first. */
	eLock = 0,
	/** The seat is free. */
	eWaitHero = 1,
	/** The customer on the seat is waiting to be served. */
	eHeroLineUp = 2,
	eBuying = 3,
	/** Not used. */
	eNotCargo = 4,
	/** The customer leaves because there was nothing to buy. */
	eBuyFail = 5,
	/** The customer has bought the full number of goods. */
	eBuySucc = 6,
}
