export enum EnumTeasureChestState {
	/** The seat is locked, and there is no chest. */
	eLock = 0,
	eClose = 1,
	eOpening = 2,
	eCanGet = 3,
}
