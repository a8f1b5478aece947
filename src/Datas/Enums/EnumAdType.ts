/** Where the game offers a rewarded video; equal to the keys of `TAdInfo`. */
export enum EnumAdType {
	eAd_power = 1,
	eAd_offline = 2,
	eAd_shopchest = 3,
	eAd_doushou = 4,
	eAd_gukekuojian = 5,
	eAd_daojukuojian = 6,
	eAd_business = 7,
	eAd_lockworker = 8,
	eAd_markert = 9,
	eAd_sponsor = 10,
	eAd_Gold = 11,
	eAd_HudCoin = 12,
	eAd_HudGold = 13,
	eAd_debirs = 14,
}
