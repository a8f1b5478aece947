/** Requests to the local server. The values are the keys of `THttpUrl`. */
export enum EnumHttpUrl {
	// Clock, login, power and player level
	eSyncTimeStamp = 1,
	eLoginTime = 2,
	eAddPower = 10,
	ePowerAd = 11,
	ePlayerlevel = 12,

	// Heroes
	eFindHero = 101,
	eSelectHero = 102,
	eCreateHero = 103,
	eHeroEnterBuilding = 104,
	eHeroExitBuilding = 105,
	eHeroKillMonster = 106,
	eHeroSkipBuildingTarget = 107,
	eHeroEvictBuilding = 108,
	eFindHeroByAllPower = 109,
	eHeroSaleSpoils = 110,
	eHeroLeaveRestore = 111,

	// Monsters of the arena
	ePutInMonster = 201,
	eExtendMonsterCount = 202,

	// Stores
	eStoreGetInitData = 301,
	eStoreAddStaff = 302,
	eStoreAddHero = 303,
	eStoreAddCargo = 304,
	eStoreDelStaff = 305,
	eStoreDelHero = 306,
	eStoreDelCargo = 307,
	eStoreSellCargo = 308,
	eStoreReplaceStaff = 309,
	eStoreProductCargo = 310,
	eStoreUnlockStaff = 311,
	eStoreUnlockHero = 312,
	eStoreUnlockCargo = 313,
	eStoreAddExp = 314,
	eStoreActiveSkill = 315,
	eStoreUpdateProfit = 316,
	eStoreCollectProfit = 317,
	eStoreChangeAutoSign = 318,

	// Tasks of all kinds
	eTaskGetInitData = 401,
	eTaskCreateForTaskBox = 402,
	eTaskRefreshForTaskBox = 403,
	eTaskResetForTaskBox = 404,
	eTaskStartForTaskBox = 405,
	eTaskCompleteAllForTaskBox = 406,
	eTaskCompleteTask = 407,
	eTaskUpdateTaskData = 408,
	eTaskGiveUpForTaskBox = 409,
	eTaskInitDailyTask = 410,
	eTaskReset = 411,

	// Achievements and hero statue
	eAchievementGetInitData = 501,
	eAchievementGetReward = 502,
	eAchievementAddExp = 503,

	// Chests and chest tasks
	eTaskBoxGetInitData = 601,
	eTaskBoxAddChest = 602,
	eTaskBoxDiscardChest = 603,
	eTaskBoxUnlockChest = 604,
	eTaskBoxOpenChest = 605,
	eTaskBoxQuicklyOpenChest = 606,
	eTaskBoxUnlockBoxSeat = 607,
	eTaskBoxRefreshTask = 608,
	eTaskBoxUnlockSeat = 609,
	eTaskBoxOverTimeReport = 610,

	// Workers
	eWorkerInit = 701,
	eWorkerBuy = 702,
	eWorkerSkillUpLevel = 703,
	eWorkerWork = 704,
	eWorkerReset = 705,
	eWorkerGetReward = 706,
	eWorkerExchangePoint = 707,

	// Caves
	eCaveGetInitData = 801,
	eCaveAddStaff = 802,
	eCaveAddMonster = 803,
	eCaveDelStaff = 804,
	eCaveDelMonster = 805,
	eCaveSellMonster = 806,
	eCaveReplaceStaff = 807,
	eCaveProductCargo = 808,
	eCaveUnlockStaff = 809,
	eCaveUnlockMonster = 810,
	eCaveAddExp = 811,
	eCaveActiveSkill = 812,
	eCaveChangeAutoSign = 813,

	// Shop and offline earnings
	eRecharge = 901,
	eGetShopChest = 902,
	eShopAd = 903,
	eGetOfflineReward = 904,

	// Daily tasks and activities
	eDailyTaskInitData = 1001,
	eDailyTaskGetTaskReward = 1002,
	eDailyTaskGetActivityReward = 1003,
	eActivitySetNextDayClose = 1004,
	eActivitySetNextDayThisTimeClose = 1005,
	eActivityFirstChargeGetReward = 1006,
	eActivityLimitTimeGiftInitGift = 1007,
	eActivityLimitTimeGiftBuyGift = 1008,
	eActivityLimitTimeGiftLookGift = 1009,
	eActivitySevenDayInitData = 1010,
	eActivitySevenDayGetTaskReward = 1011,
	eActivitySevenDayGetDayReward = 1012,

	// Post station
	ePostAddItem = 1101,
	ePostGoToCity = 1102,
	ePostRecivedReward = 1103,
	eLockPost = 1104,

	// Start and end of the activities
	eActivityInitData = 1201,

	// Travelling trader
	eBusinessUpdate = 1301,
	eBusinessSell = 1302,

	// Novice tasks
	eNoviceTaskInitData = 1401,
	eNoviceGetReward = 1402,

	// Market
	eUnlockMarketGrid = 1501,
	eDelectMarketGridSpoils = 1502,

	// Settings
	eSetting = 1601,

	// Week and month cards, growth fund
	eBuyMonthCard = 1701,
	eGetMonthCard = 1702,
	eBuylevelCard = 1704,
	eGetLevelCard = 1705,

	// Progress of the guide
	eUploadMainGuideId = 1801,
	eUploadSubGuideId = 1802,

	// Unlocking buildings
	eBuildStartUnlock = 1901,
	eBuildUnlock = 1902,

	// Watched ads
	eWatchAd = 2001,

	// Offline time
	eUpdateOfflineTime = 2101,

	// Level tasks
	eLevelTaskInitData = 2201,
	eLevelTaskGetReward = 2202,

	// Rewards that cost an ad card
	eAdGold = 2301,
	eAdCoin = 2302,

	// Sponsor
	eSponsorReward = 2401,
}
