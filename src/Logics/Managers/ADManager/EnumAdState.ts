export enum EnumAdState {
	eStart = 0,
	/** The video was played to its end. */
	eFinish = 1,
	/** The player closed the video after its end. */
	eCloseAdFinish = 2,
	/** The player closed the video before its end. */
	eCloseAdUnFinish = 3,
	eSkip = 4,
	eError = 5,
}
