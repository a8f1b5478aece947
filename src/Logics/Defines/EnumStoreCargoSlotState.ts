/** States of a cargo slot. The slot holds a batch of goods in all states above `eEmpty`. */
export enum EnumStoreCargoSlotState {
	/** The player must unlock the slot with gold first. */
	eLock = 0,
	eEmpty = 1,
	/** The batch is waiting until the batches before it are finished. */
	eWaitProduce = 2,
	eProduce = 3,
	/** The batch is finished and for sale. */
	eSale = 4,
}
