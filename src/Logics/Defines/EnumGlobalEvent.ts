/**
 * Events of the game. The file `GameEvents.ts` describes their arguments. Most events are delivered in the next frame.
 * If such an event is sent several times in one frame, only the last one is delivered.
 */
export enum EnumGlobalEvent {
	eAchievementDataUpdate = 0,
	ePlayerLevelChange = 1,
	eGameAddHero = 2,
	eGameRefreshHero = 3,
	/** Delivered immediately instead of in the next frame. */
	eGameReduceHero = 4,
	eRefreshWinHeroList = 5,
	eGameInitMonster = 6,
	eGameAddMonster = 7,
	/** Delivered immediately instead of in the next frame. */
	eGameReduceMonster = 8,
	eRefreshWinMonsterList = 9,
	eRefreshWinTaskBox = 10,
	eBuildStoreUnlockStaff = 11,
	eBuildStoreLevelLockStaff = 12,
	/** Delivered immediately instead of in the next frame. */
	eBuildStoreUpdateCargo = 13,
	eBuildStoreUpdateFinger = 14,
	/** Delivered immediately instead of in the next frame. */
	eBuildStoreHeroEnter = 15,
	/** Delivered immediately instead of in the next frame. */
	eBuildStoreHeroOut = 16,
	/** Delivered immediately instead of in the next frame. */
	eBuildStoreHeroBuyingShowCD = 17,
	eBuildStoreUpdateProfit = 18,
	eBuildStoreUpdateLvInfo = 19,
	eBuildStoreUpdateExp = 20,
	eBuildStoreUpdateLv = 21,
	eBuildStoreUpdateStoreInfo = 22,
	/** Delivered immediately instead of in the next frame. */
	eBuildStoreSellCargo = 23,
	/** Delivered immediately instead of in the next frame. */
	eBuildStoreSellCargoEnd = 24,
	/** Delivered immediately instead of in the next frame. */
	eBuildStoreHeroExitBuilding = 25,
	/** Delivered immediately instead of in the next frame. */
	eBuildStoreHeroEvictBuilding = 26,
	/** Delivered in the next frame, separately for each store. */
	eBuildStoreCheckLineUpHero = 27,
	eBuildCaveUpdateLvInfo = 28,
	eBuildCaveLevelLockStaff = 29,
	eBuildCaveUpdateCaveInfo = 30,
	/** Delivered immediately instead of in the next frame. */
	eBuildCaveUpdateMonsterProduct = 31,
	eBuildCaveUpdateMonster = 32,
	eBuildCaveUpdateFinger = 33,
	/** Delivered immediately instead of in the next frame. */
	eBuildingUpgrade = 34,
	eWorkerUpLevel = 35,
	/** Delivered immediately instead of in the next frame. */
	eGetWorkerReward = 36,
	eShopChestChange = 37,
	eUpdateAchivementLevel = 38,
	eDailyTaskDataUpdate = 39,
	eDailyTaskActivityPointUpdate = 40,
	eUpdateBusiness = 41,
	eUpdateStoreSkill = 42,
	eNoviceTaskUpdate = 43,
	/** Delivered immediately instead of in the next frame. */
	eStartNoviceTask = 44,
	eLevelTaskUpdate = 45,
	eUpdatePost = 46,
	eRefreshMarketSpoilsGrid = 47,
	eUpdateMarketFullState = 48,
	/** Delivered immediately instead of in the next frame. */
	eUpdateBuildingCrowedState = 49,
	/** Delivered immediately instead of in the next frame. */
	eHeroCantBuyItemList = 50,
	eHeroCantKillMonsterTypeIdList = 51,
	eeBuildAddItemUpdate = 52,
	/** Delivered immediately instead of in the next frame. */
	eBuildSeatUpdate = 53,
	eGotoBuild = 54,
	eGotoBuildByTask = 55,
	ePlayerFirstCharge = 56,
	eUpdateActivityFirstCharge = 57,
	eActivityLimitTimeGiftChange = 58,
	eActivityLimitTImeGiftUpdate = 59,
	/** Delivered immediately or in the next frame, depending on the sender. */
	eCheckGuideId = 60,
	/** Delivered in the next frame, separately for each building. */
	eBuildLockStateChange = 61,
	/** Delivered in the next frame, separately for each store. */
	eBuildStoreCollectProfit = 62,
	eSevenDayGoalDataUpdate = 63,
	eCurLevelTaskAllDone = 64,
	/** Delivered immediately instead of in the next frame. */
	eStartGuide = 65,
	/** Delivered immediately instead of in the next frame. */
	eFinishGuide = 66,
	eClickNpcSponsors = 67,
	eUpdateSponsors = 68,
	/** Delivered immediately instead of in the next frame. */
	eNotEnoughMonsterCount = 69,
	/** Delivered immediately instead of in the next frame. */
	eNotEnoughHeroCount = 70,
	eWeekMonthCardChange = 71,
	/** Delivered in the next frame, separately for each building. */
	eBuildStoreFinish = 72,
}
