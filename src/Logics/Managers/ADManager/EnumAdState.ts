export enum EnumAdState {
	eStart = 0,
	/** Played to its end. */
	eFinish = 1,
	/** Closed after that. */
	eCloseAdFinish = 2,
	/** Closed before its end. */
	eCloseAdUnFinish = 3,
	eSkip = 4,
	eError = 5,
}
