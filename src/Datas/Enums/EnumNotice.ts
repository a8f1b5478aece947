/** Notices in the HUD. The values are the keys of `TNoticeInfo`. */
export enum EnumNotice {
	eLackItem = 1,
	eLackEnemy = 2,
	eBuildStoreFull = 3,
	eMarketFull = 4,
	eShowRecycling = 5,
	ePostBack = 6,
	eNotEnoughHeroCount = 7,
	eSponsorship = 8,
	eBuildStoreFinish = 9,
}
