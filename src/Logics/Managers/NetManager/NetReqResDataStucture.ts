import type { Item } from "@/Logics/Commons/Item";
import type { EnumShopChestType } from "@/Logics/Defines/EnumShopChestType";
import type { ServerStorageData, StorageData_Hero_Info } from "./NetDataStructure";

/** What every request answers. */
export interface ABS_Res {
	/** False: refused, and nothing has changed. */
	IsSuccess: boolean;
	/** The items that it granted, for display. */
	RewardList?: Item[];
	/** The sections of the save data that it changed, as copies. */
	Data?: Partial<ServerStorageData> | null;
}

export interface Res_Global extends ABS_Res {
	/** Why it was refused. */
	error?: string;
}

export interface Res_OpenShopChest extends Res_Global {
	/** The chest that now stands in the place. */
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
	/** The wishes that were served or closed, by their place. */
	CurTargetIndexList?: number[];
}

export interface Res_HeroListState extends ABS_Res {
	CurHeroList?: StorageData_Hero_Info[];
}

export interface Req_SelectHero {
	/** Some of the heroes that were found. */
	selectHeroUidList: number[];
}

export interface Req_Hero {
	heroUid: number;
}

export interface Req_HeroEnterBuilding extends Req_Hero {
	/** The wish that the building serves. */
	curTargetIndex: number;
}

export interface Req_HeroExitBuilding extends Req_Hero {
	/** The `TBuildingItem` that the hero could buy. */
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
	/** Pays ad tickets instead of the price. */
	isAd: boolean;
}

export interface Req_WorkerSkillLevelUp {
	id: number;
	/** The skill's place in the worker's row. */
	index: number;
}

export interface Req_WorkerInBuild {
	workerId: number;
	buildId: number;
	/** The worker who is replaced; 0: none. */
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
	/** The entry of the carriage's list. */
	index: number;
}

export interface Req_Post_ToCity {
	carriageId: number;
	/** By how much the trip is shorter, from 0 to 1. */
	percent: number;
}

export interface Req_Sponsor {
	/** 1 free, 2 for an ad. */
	type: 1 | 2;
	gold: number;
}

export interface Req_OpenShopChest {
	/** The chest's row in the table of its kind. */
	id: number;
	/** Its place among the ad chests. */
	index: number;
	type: EnumShopChestType;
}

export interface Req_Guide {
	/** The guide that started or the step that is done. */
	guideId: number;
}

export interface Req_Test_AddTest1Data {
	addKeysInterval: number[];
	addAValue: number[];
	addBValue: number[];
}

/** What an ad grants, with the chance of more. */
export interface AdRewardOffer {
	itemId: number;
	count: number;
	/** The chance of the bonus, out of 100. */
	percent: number;
	/** By how much the bonus multiplies. */
	rate: number;
}
