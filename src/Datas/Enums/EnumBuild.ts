/** The buildings; equal to the keys of `TBuilding`. */
export enum EnumBuild {
	/** The village gate, where heroes arrive and leave. */
	eCunKou = 0,
	eJiuGuan = 1,
	eLianDanShi = 2,
	eTieJiangPu = 3,
	eZaHuoPu = 4,
	eMaJiu = 5,
	eYiGuan = 6,
	eFangJuShangDian = 7,
	eGuWanDian = 8,
	/** The hero statue. */
	eYingXiongDiaoXiang = 9,
	/** The market. */
	eShiChang = 10,
	/** The post station. */
	eYiZhan = 11,
	ePanLongDao = 12,
	eXuanWuGu = 13,
	eLieYanShan = 14,
	eZhuQueTai = 15,
	/** The monster arena. */
	eDouShouChang = 16,
	/** The travelling trader. */
	eShenMiShangRen = 17,
}
