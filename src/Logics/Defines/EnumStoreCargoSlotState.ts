/** A place for one batch of goods. Above `eEmpty` it holds one. */
export enum EnumStoreCargoSlotState {
	/** Waits to be paid for. */
	eLock = 0,
	eEmpty = 1,
	/** Comes after the batch before it. */
	eWaitProduce = 2,
	eProduce = 3,
	/** Ready, and for sale. */
	eSale = 4,
}
