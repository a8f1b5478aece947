export enum EnumTeasureChestState {
	/** The seat for the chest is locked, so there is no chest. */
	eLock = 0,
	eClose = 1,
	eOpening = 2,
	eCanGet = 3,
}
