/**
 * Messages that the local server sends without a request. Each value is also the key of the event that the rest of the
 * game can listen to, and the key of the message in `TBroadcastUrl`.
 */
export enum EnumBroadcastUrl {
	/** The game clock has passed midnight. */
	eClockZero = "ClockZero",
	ePlayerUpgrade = "PlayerUpgrade",
	/** The market has a new list of spoils with a high price. */
	eChangeMarketHightPrice = "ChangeMarketHightPrice",
	/** The content of the market's cells has changed. */
	eRefreshMarketSpoilsGrid = "RefreshMarketSpoilsGrid",
}
