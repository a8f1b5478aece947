/** Buildings. The values are the keys of `TBuilding`. */
export enum EnumBuild {
	/** Village gate, where heroes arrive and leave. */
	eCunKou = 0,
	/** Tavern, a store. */
	eJiuGuan = 1,
	/** Alchemy room, a store. */
	eLianDanShi = 2,
	/** Smithy, a store. */
	eTieJiangPu = 3,
	/** General shop, a store. */
	eZaHuoPu = 4,
	/** Stable, a store. */
	eMaJiu = 5,
	/** Clinic, a store. */
	eYiGuan = 6,
	/** Armour shop, a store. */
	eFangJuShangDian = 7,
	/** Antique shop, a store. */
	eGuWanDian = 8,
	/** Hero statue. */
	eYingXiongDiaoXiang = 9,
	/** Market. */
	eShiChang = 10,
	/** Post station. */
	eYiZhan = 11,
	/** First cave. */
	ePanLongDao = 12,
	/** Second cave. */
	eXuanWuGu = 13,
	/** Third cave. */
	eLieYanShan = 14,
	/** Fourth cave. */
	eZhuQueTai = 15,
	/** Monster arena. */
	eDouShouChang = 16,
	/** Travelling trader, who has a place on the map like a building. */
	eShenMiShangRen = 17,
}
