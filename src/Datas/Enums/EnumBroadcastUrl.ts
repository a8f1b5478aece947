/**
 * Messages from the local server to the rest of the game. Each value is also the name of the event that delivers the
 * message.
 */
export enum EnumBroadcastUrl {
	/** The game clock has passed midnight. */
	eClockZero = "ClockZero",
	ePlayerUpgrade = "PlayerUpgrade",
	/** The market has a new list of spoils with a high price. */
	eChangeMarketHightPrice = "ChangeMarketHightPrice",
	/** The cells of the market have changed. */
	eRefreshMarketSpoilsGrid = "RefreshMarketSpoilsGrid",
}
