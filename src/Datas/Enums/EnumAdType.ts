/** Places where the game offers a rewarded video. The values are the keys of `TAdInfo`. */
export enum EnumAdType {
	eAd_power = 1,
	/** Double earnings for the time when the game was closed. */
	eAd_offline = 2,
	/** Ad chest in the shop, or one more seat for chests. */
	eAd_shopchest = 3,
	/** Extension of the arena. */
	eAd_doushou = 4,
	/** Customer seat in a store. Not used. */
	eAd_gukekuojian = 5,
	/** Cargo slot in a store. Not used. */
	eAd_daojukuojian = 6,
	/** Higher price from the travelling trader. */
	eAd_business = 7,
	/** Hiring of a worker. */
	eAd_lockworker = 8,
	/** One more cell in the market. */
	eAd_markert = 9,
	/** Larger gift from the sponsor. */
	eAd_sponsor = 10,
	/** Gold for a player who has too little. */
	eAd_Gold = 11,
	/** Gold or jade tokens in the window `WinCoinAd`. */
	eAd_HudCoin = 12,
	/** Diamonds in the window `WinCoinAd`, despite the name. Also used for the growth fund. */
	eAd_HudGold = 13,
	/** Fragments of a worker. */
	eAd_debirs = 14,
}
