/** Messages between server logics. */
export enum EnumServerMsg {
	/** The player has reached a new level. The message contains the new level. */
	ePlayerUpgrade = 0,
	/** A new day has begun. */
	eClockZero = 1,
}
