/** A customer seat of a store. */
export enum EnumStoreHeroSlotState {
	/** Waits to be paid for. */
	eLock = 0,
	/** Free. */
	eWaitHero = 1,
	/** Taken; the customer waits for his turn. */
	eHeroLineUp = 2,
	eBuying = 3,
	/** Nothing sets it. */
	eNotCargo = 4,
	/** There was nothing to buy: the customer leaves. */
	eBuyFail = 5,
	/** The customer has all he wanted. */
	eBuySucc = 6,
}
