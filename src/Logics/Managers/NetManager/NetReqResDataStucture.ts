import type { Item } from "@/Logics/Commons/Item";
import type { EnumShopChestType } from "@/Logics/Defines/EnumShopChestType";
import type { ServerStorageData, StorageData_Hero_Info } from "./NetDataStructure";

/** Base of the answers to all requests. */
export interface ABS_Res {
	/** False if the server has refused the request. */
	IsSuccess: boolean;
	/** Items to show to the player as a reward. */
	RewardList?: Item[];
	/** Sections of the save data. `NetManager.Request` puts copies of the changed sections here. */
	Data?: Partial<ServerStorageData> | null;
}

export interface Res_Global extends ABS_Res {
	/** Reason why the request was refused. */
	error?: string;
}

export interface Res_OpenShopChest extends Res_Global {
	/** Id of the new chest that takes the place of the opened chest. */
	id?: number;
	openTime?: number;
}

export interface Res_FindHeroList extends ABS_Res {
	FindHeroList?: StorageData_Hero_Info[];
}

export interface Res_CreateHeroList extends ABS_Res {
	NewHeroList?: StorageData_Hero_Info[];
}

export interface Res_HeroState extends ABS_Res {
	CurHero?: StorageData_Hero_Info;
}

export interface Res_HeroTargetState extends Res_HeroState {
	/** Indexes of the wishes that the hero has just finished or skipped. */
	CurTargetIndexList?: number[];
}

export interface Res_HeroListState extends ABS_Res {
	CurHeroList?: StorageData_Hero_Info[];
}

export interface Req_SelectHero {
	/** Uids of the heroes that the player has chosen from the search result. */
	selectHeroUidList: number[];
}

export interface Req_Hero {
	heroUid: number;
}

export interface Req_HeroEnterBuilding extends Req_Hero {
	/** Index of the wish that the store serves. Ignored in the arena. */
	curTargetIndex: number;
}

export interface Req_HeroExitBuilding extends Req_Hero {
	/** Id of the goods that are sold at the customer's seat (`TBuildingItem`). 0 if the goods are unknown. */
	saleBuildingItemId: number;
}

export interface Req_HeroKillMonster extends Req_Hero {
	monsterTid: number;
}

export interface Req_HeroEvictBuilding {
	heroUidList: number[];
}

export interface Req_BuyWorker {
	id: number;
	/** True if the player pays with ad cards instead of the normal price. */
	isAd: boolean;
}

export interface Req_WorkerSkillLevelUp {
	id: number;
	/** Index of the skill in the worker's list of skills, from 0. */
	index: number;
}

export interface Req_WorkerInBuild {
	workerId: number;
	buildId: number;
	/** Id of the worker who is replaced. 0 if the seat was free. */
	beforId: number;
}

export interface Req_WorkerExchange {
	workerId: number;
	count: number;
}

export interface Req_DeleteMarketSpoils {
	gridIndex: number;
}

export interface Req_PostAddSpoils {
	carriageId: number;
	/** Index of the spoils in the carriage's list, from 0. */
	index: number;
}

export interface Req_Post_ToCity {
	carriageId: number;
	/** Fraction by which the trip becomes shorter, from 0 to 1. */
	percent: number;
}

export interface Req_Sponsor {
	/** 1 if the gold is free, 2 if the gold costs an ad card. */
	type: 1 | 2;
	gold: number;
}

export interface Req_OpenShopChest {
	/** Id of the chest in `TShopFree`, `TShopDiamond` or `TShopAd`, depending on `type`. */
	id: number;
	/** Index among the ad chests, from 0. Only used for ad chests. */
	index: number;
	type: EnumShopChestType;
}

export interface Req_Guide {
	/** Id of the guide that has started, or of the guide step that is done. */
	guideId: number;
}

export interface Req_Test_AddTest1Data {
	addKeysInterval: number[];
	addAValue: number[];
	addBValue: number[];
}

/** Reward for an ad card, with a chance of a bonus. */
export interface AdRewardOffer {
	itemId: number;
	count: number;
	/** Chance of the bonus, in percent. */
	percent: number;
	/** Factor by which the bonus multiplies `count`. */
	rate: number;
}
