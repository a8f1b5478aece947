/** What the server logics tell each other. */
export enum EnumServerMsg {
	/** The new player level. */
	ePlayerUpgrade = 0,
	/** A new day has begun. */
	eClockZero = 1,
}
