/** What the local game server tells by itself; also the keys of the events. Equal to the keys of `TBroadcastUrl`. */
export enum EnumBroadcastUrl {
	/** The game clock passed midnight. */
	eClockZero = "ClockZero",
	ePlayerUpgrade = "PlayerUpgrade",
	/** The market has a new high-price list. */
	eChangeMarketHightPrice = "ChangeMarketHightPrice",
	/** The contents of the market's grids changed. */
	eRefreshMarketSpoilsGrid = "RefreshMarketSpoilsGrid",
}
