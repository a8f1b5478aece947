/*
 * Links the id of each request to the types of its argument and its answer, so that the compiler
 * can check both from one table. `Exchange` pairs the two types, `RequestMap` holds one pair for
 * each id, and the types at the end look up an id in that table. An id that is not in the table is
 * no `RequestId`, so code typed with these helpers rejects it. Nothing here exists at run time,
 * which is why type imports are enough, even for the enum in the keys.
 */
import type { EnumHttpUrl } from "@/Datas/TableConfig";
import type * as Achievement from "./NetReqResDataAchievementStucture";
import type * as Build from "./NetReqResDataBuildStucture";
import type * as Cave from "./NetReqResDataCaveStucture";
import type * as DailyTask from "./NetReqResDataDailyTaskStucture";
import type * as NoviceTask from "./NetReqResDataNoviceTaskStucture";
import type * as SevenDayTask from "./NetReqResDataSevenDayTaskStucture";
import type * as Store from "./NetReqResDataStoreStucture";
import type * as General from "./NetReqResDataStucture";
import type * as TaskBox from "./NetReqResDataTaskBoxStucture";
import type * as Task from "./NetReqResDataTaskStucture";

/** Types of a request's argument and of its answer. */
interface Exchange<Argument = undefined, Result extends General.ABS_Res = General.ABS_Res> {
	/**
	 * `undefined`, the default, marks a request that carries no data.
	 */
	argument: Argument;
	/**
	 * Must extend `General.ABS_Res`, so code that doesn't know which request was sent can still
	 * read the fields of that base type.
	 */
	result: Result;
}

/** Every request that the local game server answers, with the types of its argument and its answer. */
export interface RequestMap {
	/**
	 * A bare `Exchange` uses both defaults: no argument, and a plain `General.ABS_Res` as the
	 * answer.
	 */
	[EnumHttpUrl.eLoginTime]: Exchange;
	[EnumHttpUrl.eAddPower]: Exchange;
	[EnumHttpUrl.ePowerAd]: Exchange;
	[EnumHttpUrl.ePlayerlevel]: Exchange;

	/**
	 * `undefined` must be written out here, because the answer is the second type parameter and
	 * can't be given alone.
	 */
	[EnumHttpUrl.eFindHero]: Exchange<undefined, General.Res_FindHeroList>;
	/**
	 * `eCreateHero` and `eFindHeroByAllPower` have the same answer type, so a change to
	 * `Res_CreateHeroList` affects all three.
	 */
	[EnumHttpUrl.eSelectHero]: Exchange<General.Req_SelectHero, General.Res_CreateHeroList>;
	[EnumHttpUrl.eCreateHero]: Exchange<undefined, General.Res_CreateHeroList>;
	[EnumHttpUrl.eHeroEnterBuilding]: Exchange<General.Req_HeroEnterBuilding, General.Res_HeroState>;
	[EnumHttpUrl.eHeroExitBuilding]: Exchange<General.Req_HeroExitBuilding, General.Res_HeroTargetState>;
	[EnumHttpUrl.eHeroKillMonster]: Exchange<General.Req_HeroKillMonster, General.Res_HeroTargetState>;
	/**
	 * `eHeroSaleSpoils` and `eHeroLeaveRestore` take the same `Req_Hero`, but the three answers
	 * have different types.
	 */
	[EnumHttpUrl.eHeroSkipBuildingTarget]: Exchange<General.Req_Hero, General.Res_HeroTargetState>;
	[EnumHttpUrl.eHeroEvictBuilding]: Exchange<General.Req_HeroEvictBuilding, General.Res_HeroListState>;
	[EnumHttpUrl.eFindHeroByAllPower]: Exchange<undefined, General.Res_CreateHeroList>;
	[EnumHttpUrl.eHeroSaleSpoils]: Exchange<General.Req_Hero, General.Res_HeroState>;
	[EnumHttpUrl.eHeroLeaveRestore]: Exchange<General.Req_Hero>;

	/** Argument: true if the player pays an ad card instead of the normal price. */
	[EnumHttpUrl.eExtendMonsterCount]: Exchange<boolean>;

	[EnumHttpUrl.eStoreGetInitData]: Exchange;
	[EnumHttpUrl.eStoreAddStaff]: Exchange<Store.Req_Store_AddStaff>;
	[EnumHttpUrl.eStoreAddHero]: Exchange<Store.Req_Store_AddHero>;
	[EnumHttpUrl.eStoreAddCargo]: Exchange<Store.Req_Store_AddCargo>;
	[EnumHttpUrl.eStoreDelStaff]: Exchange<Store.Req_Store_DelStaff>;
	[EnumHttpUrl.eStoreDelHero]: Exchange<Store.Req_Store_DelHero>;
	[EnumHttpUrl.eStoreDelCargo]: Exchange<Store.Req_Store_DelCargo>;
	[EnumHttpUrl.eStoreSellCargo]: Exchange<Store.Req_Store_SellCargo>;
	[EnumHttpUrl.eStoreReplaceStaff]: Exchange<Store.Req_Store_ReplaceStaff>;
	[EnumHttpUrl.eStoreProductCargo]: Exchange<Store.Req_Store_ProductCargo>;
	[EnumHttpUrl.eStoreUnlockStaff]: Exchange<Store.Req_Store_UnlockStaff>;
	[EnumHttpUrl.eStoreUnlockHero]: Exchange<Store.Req_Store_UnlockHero>;
	[EnumHttpUrl.eStoreUnlockCargo]: Exchange<Store.Req_Store_UnlockCargo>;
	[EnumHttpUrl.eStoreAddExp]: Exchange<Store.Req_Store_AddExp>;
	/**
	 * Unlike the other store requests, this one answers with `General.Res_Global`.
	 */
	[EnumHttpUrl.eStoreActiveSkill]: Exchange<Store.Req_Store_Skill, General.Res_Global>;
	[EnumHttpUrl.eStoreUpdateProfit]: Exchange<Store.Req_Store_UpdateProfit>;
	[EnumHttpUrl.eStoreCollectProfit]: Exchange<Store.Req_Store_CollectProfit>;
	[EnumHttpUrl.eStoreChangeAutoSign]: Exchange<Store.Req_Store_ChangeAutoSign>;

	[EnumHttpUrl.eTaskGetInitData]: Exchange<undefined, Task.Res_Task_GetInitData>;
	/**
	 * The argument may be `undefined`, so code that handles this request must check it before
	 * reading a field.
	 */
	[EnumHttpUrl.eTaskCreateForTaskBox]: Exchange<Task.Req_Task_CreateTaskBox | undefined>;
	[EnumHttpUrl.eTaskRefreshForTaskBox]: Exchange;
	[EnumHttpUrl.eTaskResetForTaskBox]: Exchange<Task.Req_Task_ResetForTaskBox>;
	[EnumHttpUrl.eTaskStartForTaskBox]: Exchange<Task.Req_Task_StartForTaskBox>;
	[EnumHttpUrl.eTaskCompleteAllForTaskBox]: Exchange;
	[EnumHttpUrl.eTaskCompleteTask]: Exchange<Task.Req_Task_CompleteTask>;
	[EnumHttpUrl.eTaskUpdateTaskData]: Exchange<Task.Req_Task_UpdateTaskData>;
	[EnumHttpUrl.eTaskGiveUpForTaskBox]: Exchange;
	[EnumHttpUrl.eTaskInitDailyTask]: Exchange;
	[EnumHttpUrl.eTaskReset]: Exchange<Task.Req_Task_ResetTask>;

	/**
	 * Has its own answer type, like `eTaskGetInitData`. The requests `eStoreGetInitData` and
	 * `eCaveGetInitData` give only the base answer.
	 */
	[EnumHttpUrl.eAchievementGetInitData]: Exchange<undefined, Achievement.Res_Achievement_GetInitData>;
	[EnumHttpUrl.eAchievementGetReward]: Exchange<Achievement.Req_Achievement_GetReward>;
	[EnumHttpUrl.eAchievementAddExp]: Exchange<Achievement.Req_Achievement_AddExp>;

	[EnumHttpUrl.eTaskBoxAddChest]: Exchange<TaskBox.Req_TaskBox_AddChest>;
	[EnumHttpUrl.eTaskBoxDiscardChest]: Exchange<TaskBox.Req_TaskBox_DiscardChest>;
	[EnumHttpUrl.eTaskBoxUnlockChest]: Exchange<TaskBox.Req_TaskBox_UnlockChest>;
	[EnumHttpUrl.eTaskBoxOpenChest]: Exchange<TaskBox.Req_TaskBox_OpenChest>;
	[EnumHttpUrl.eTaskBoxQuicklyOpenChest]: Exchange<TaskBox.Req_TaskBox_QuicklyOpenChest>;
	/**
	 * `eTaskBoxUnlockSeat` below is a separate id with the same types, so the compiler can't
	 * notice if the two are mixed up.
	 */
	[EnumHttpUrl.eTaskBoxUnlockBoxSeat]: Exchange;
	[EnumHttpUrl.eTaskBoxRefreshTask]: Exchange<TaskBox.Req_TaskBox_RefreshTask>;
	[EnumHttpUrl.eTaskBoxUnlockSeat]: Exchange;
	[EnumHttpUrl.eTaskBoxOverTimeReport]: Exchange;

	[EnumHttpUrl.eWorkerInit]: Exchange;
	/**
	 * The worker requests from here to `eWorkerGetReward` answer with `General.Res_Global`.
	 * `eWorkerInit` and `eWorkerExchangePoint` keep the base answer.
	 */
	[EnumHttpUrl.eWorkerBuy]: Exchange<General.Req_BuyWorker, General.Res_Global>;
	[EnumHttpUrl.eWorkerSkillUpLevel]: Exchange<General.Req_WorkerSkillLevelUp, General.Res_Global>;
	[EnumHttpUrl.eWorkerWork]: Exchange<General.Req_WorkerInBuild, General.Res_Global>;
	/** Argument: id of the worker. */
	[EnumHttpUrl.eWorkerReset]: Exchange<number, General.Res_Global>;
	/** Argument: id of the worker. */
	[EnumHttpUrl.eWorkerGetReward]: Exchange<number, General.Res_Global>;
	[EnumHttpUrl.eWorkerExchangePoint]: Exchange<General.Req_WorkerExchange>;

	[EnumHttpUrl.eCaveGetInitData]: Exchange;
	[EnumHttpUrl.eCaveAddStaff]: Exchange<Cave.Req_Cave_AddStaff>;
	[EnumHttpUrl.eCaveAddMonster]: Exchange<Cave.Req_Cave_AddMonster>;
	[EnumHttpUrl.eCaveDelStaff]: Exchange<Cave.Req_Cave_DelStaff>;
	[EnumHttpUrl.eCaveDelMonster]: Exchange<Cave.Req_Cave_DelMonster>;
	[EnumHttpUrl.eCaveSellMonster]: Exchange<Cave.Req_Cave_SellMonster>;
	[EnumHttpUrl.eCaveReplaceStaff]: Exchange<Cave.Req_Cave_ReplaceStaff>;
	/**
	 * The id speaks of cargo, but the argument type is `Req_Cave_ProductMonster`. The store has
	 * its own request and type for cargo.
	 */
	[EnumHttpUrl.eCaveProductCargo]: Exchange<Cave.Req_Cave_ProductMonster>;
	[EnumHttpUrl.eCaveUnlockStaff]: Exchange<Cave.Req_Cave_UnlockStaff>;
	[EnumHttpUrl.eCaveUnlockMonster]: Exchange<Cave.Req_Cave_UnlockMonster>;
	[EnumHttpUrl.eCaveAddExp]: Exchange<Cave.Req_Cave_AddExp>;
	[EnumHttpUrl.eCaveChangeAutoSign]: Exchange<Cave.Req_Cave_ChangeAutoSign>;

	/** Argument: id of the offer in `TShopRecharge`. */
	[EnumHttpUrl.eRecharge]: Exchange<number>;
	/**
	 * Unlike `eRecharge` and `eShopAd` beside it, this request has its own answer type.
	 */
	[EnumHttpUrl.eGetShopChest]: Exchange<General.Req_OpenShopChest, General.Res_OpenShopChest>;
	/** Argument: index of the ad chest, from 0. */
	[EnumHttpUrl.eShopAd]: Exchange<number>;
	/**
	 * The argument type comes from the cave structures, although the request stands among those of
	 * the shop.
	 */
	[EnumHttpUrl.eGetOfflineReward]: Exchange<Cave.Req_OfflineReward>;

	[EnumHttpUrl.eDailyTaskInitData]: Exchange;
	[EnumHttpUrl.eDailyTaskGetTaskReward]: Exchange<DailyTask.Req_DailyTask_GetReward>;
	[EnumHttpUrl.eDailyTaskGetActivityReward]: Exchange<DailyTask.Req_DailyTask_GetActivityReward>;
	/** Argument: id of the activity. */
	[EnumHttpUrl.eActivitySetNextDayClose]: Exchange<number>;
	/** Argument: id of the activity. */
	[EnumHttpUrl.eActivitySetNextDayThisTimeClose]: Exchange<number>;
	[EnumHttpUrl.eActivityFirstChargeGetReward]: Exchange;
	[EnumHttpUrl.eActivityLimitTimeGiftInitGift]: Exchange;
	[EnumHttpUrl.eActivityLimitTimeGiftBuyGift]: Exchange;
	[EnumHttpUrl.eActivityLimitTimeGiftLookGift]: Exchange;
	[EnumHttpUrl.eActivitySevenDayInitData]: Exchange;
	[EnumHttpUrl.eActivitySevenDayGetTaskReward]: Exchange<SevenDayTask.Req_SevenDayTask_GetTaskReward>;
	[EnumHttpUrl.eActivitySevenDayGetDayReward]: Exchange<SevenDayTask.Req_SevenDayTask_GetDayReward>;
	[EnumHttpUrl.eActivityInitData]: Exchange;

	[EnumHttpUrl.ePostAddItem]: Exchange<General.Req_PostAddSpoils>;
	[EnumHttpUrl.ePostGoToCity]: Exchange<General.Req_Post_ToCity>;
	/** Argument: id of the carriage. */
	[EnumHttpUrl.ePostRecivedReward]: Exchange<number>;
	/** Argument: id of the carriage. */
	[EnumHttpUrl.eLockPost]: Exchange<number>;

	[EnumHttpUrl.eBusinessUpdate]: Exchange;
	/** Argument: 1 if the player pays an ad card for a better price, otherwise 0. */
	[EnumHttpUrl.eBusinessSell]: Exchange<0 | 1>;

	[EnumHttpUrl.eNoviceTaskInitData]: Exchange;
	[EnumHttpUrl.eNoviceGetReward]: Exchange<NoviceTask.Req_NoviceTask_GetReward>;
	[EnumHttpUrl.eLevelTaskInitData]: Exchange;
	/**
	 * Uses the argument type of `eNoviceGetReward`, so a new required field for one request is
	 * required for the other too.
	 */
	[EnumHttpUrl.eLevelTaskGetReward]: Exchange<NoviceTask.Req_NoviceTask_GetReward>;

	[EnumHttpUrl.eUnlockMarketGrid]: Exchange;
	[EnumHttpUrl.eDelectMarketGridSpoils]: Exchange<General.Req_DeleteMarketSpoils>;

	/** Saves the settings that the player has changed. */
	[EnumHttpUrl.eSetting]: Exchange;

	/** Argument: 1 for the week card, 2 for the month card. */
	[EnumHttpUrl.eBuyMonthCard]: Exchange<1 | 2>;
	/** Argument: 1 for the week card, 2 for the month card. */
	[EnumHttpUrl.eGetMonthCard]: Exchange<1 | 2>;
	/**
	 * Takes no argument, while `eBuyMonthCard` needs a number to choose between two cards.
	 */
	[EnumHttpUrl.eBuylevelCard]: Exchange;
	/** Argument: id of the reward in `TActivityGrowthFund`. */
	[EnumHttpUrl.eGetLevelCard]: Exchange<number>;

	/**
	 * Both guide requests take a `Req_Guide`, so only the id tells them apart.
	 */
	[EnumHttpUrl.eUploadMainGuideId]: Exchange<General.Req_Guide>;
	[EnumHttpUrl.eUploadSubGuideId]: Exchange<General.Req_Guide>;

	/**
	 * Start and end of the unlocking share one argument type. Swapped ids would still compile.
	 */
	[EnumHttpUrl.eBuildStartUnlock]: Exchange<Build.Req_Build_Unlock>;
	[EnumHttpUrl.eBuildUnlock]: Exchange<Build.Req_Build_Unlock>;

	[EnumHttpUrl.eWatchAd]: Exchange;
	/** Argument: length of the absence for which the player gets offline earnings, in seconds. */
	[EnumHttpUrl.eUpdateOfflineTime]: Exchange<number>;
	/** Argument: amount of gold. */
	[EnumHttpUrl.eAdGold]: Exchange<number>;
	/**
	 * Takes an offer object, whereas `eAdGold` takes a bare amount.
	 */
	[EnumHttpUrl.eAdCoin]: Exchange<General.AdRewardOffer>;
	[EnumHttpUrl.eSponsorReward]: Exchange<General.Req_Sponsor>;

	/** Request for the demo `DemoNetManager`. */
	A: Exchange<General.Req_Test_AddTest1Data>;
}

/**
 * Union of all keys above, including `A`. A new entry in `RequestMap` extends it without a change
 * here.
 */
export type RequestId = keyof RequestMap;
/**
 * For example, `RequestArgument` of `eRecharge` is `number`, and that of `eLoginTime` is
 * `undefined`.
 */
export type RequestArgument<Id extends RequestId> = RequestMap[Id]["argument"];
/**
 * For example, `RequestResult` of `eFindHero` is `General.Res_FindHeroList`, and that of
 * `eRecharge` is `General.ABS_Res`.
 */
export type RequestResult<Id extends RequestId> = RequestMap[Id]["result"];
