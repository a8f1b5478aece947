/**
 * The game's events on the event manager. Unless it says "at once", an event comes in the next frame: only one of each, with
 * what the last one carried. So a listener who counts looks at the model. `GameEvents` tells what they carry.
 */
export enum EnumGlobalEvent {
	eAchievementDataUpdate = 0,
	ePlayerLevelChange = 1,
	eGameAddHero = 2,
	eGameRefreshHero = 3,
	/** At once. */
	eGameReduceHero = 4,
	eRefreshWinHeroList = 5,
	eGameInitMonster = 6,
	eGameAddMonster = 7,
	/** At once. */
	eGameReduceMonster = 8,
	eRefreshWinMonsterList = 9,
	eRefreshWinTaskBox = 10,
	eBuildStoreUnlockStaff = 11,
	eBuildStoreLevelLockStaff = 12,
	/** At once. */
	eBuildStoreUpdateCargo = 13,
	eBuildStoreUpdateFinger = 14,
	/** At once. */
	eBuildStoreHeroEnter = 15,
	/** At once. */
	eBuildStoreHeroOut = 16,
	eBuildStoreHeroBuyingShowCD = 17,
	eBuildStoreUpdateProfit = 18,
	eBuildStoreUpdateLvInfo = 19,
	eBuildStoreUpdateExp = 20,
	eBuildStoreUpdateLv = 21,
	eBuildStoreUpdateStoreInfo = 22,
	eBuildStoreSellCargo = 23,
	eBuildStoreSellCargoEnd = 24,
	/** At once. */
	eBuildStoreHeroExitBuilding = 25,
	/** At once. */
	eBuildStoreHeroEvictBuilding = 26,
	/** In the next frame, for each store. */
	eBuildStoreCheckLineUpHero = 27,
	eBuildCaveUpdateLvInfo = 28,
	eBuildCaveLevelLockStaff = 29,
	eBuildCaveUpdateCaveInfo = 30,
	/** At once. */
	eBuildCaveUpdateMonsterProduct = 31,
	eBuildCaveUpdateMonster = 32,
	eBuildCaveUpdateFinger = 33,
	/** At once. */
	eBuildingUpgrade = 34,
	eWorkerUpLevel = 35,
	/** At once. */
	eGetWorkerReward = 36,
	eShopChestChange = 37,
	eUpdateAchivementLevel = 38,
	eDailyTaskDataUpdate = 39,
	eDailyTaskActivityPointUpdate = 40,
	eUpdateBusiness = 41,
	eUpdateStoreSkill = 42,
	eNoviceTaskUpdate = 43,
	/** At once. */
	eStartNoviceTask = 44,
	eLevelTaskUpdate = 45,
	eUpdatePost = 46,
	eRefreshMarketSpoilsGrid = 47,
	eUpdateMarketFullState = 48,
	/** At once. */
	eUpdateBuildingCrowedState = 49,
	/** At once. */
	eHeroCantBuyItemList = 50,
	eHeroCantKillMonsterTypeIdList = 51,
	eeBuildAddItemUpdate = 52,
	/** At once. */
	eBuildSeatUpdate = 53,
	eGotoBuild = 54,
	eGotoBuildByTask = 55,
	ePlayerFirstCharge = 56,
	eUpdateActivityFirstCharge = 57,
	eActivityLimitTimeGiftChange = 58,
	eActivityLimitTImeGiftUpdate = 59,
	/** At once or in the next frame. */
	eCheckGuideId = 60,
	eBuildLockStateChange = 61,
	eBuildStoreCollectProfit = 62,
	eSevenDayGoalDataUpdate = 63,
	eCurLevelTaskAllDone = 64,
	/** At once. */
	eStartGuide = 65,
	/** At once. */
	eFinishGuide = 66,
	eClickNpcSponsors = 67,
	eUpdateSponsors = 68,
	/** At once. */
	eNotEnoughMonsterCount = 69,
	/** At once. */
	eNotEnoughHeroCount = 70,
	eWeekMonthCardChange = 71,
	eBuildStoreFinish = 72,
}
