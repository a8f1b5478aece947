import type { ABS_Res } from "./NetReqResDataStucture";

export class StorageData_Achievement {
	/** Ids of all achievements (`TAchievementInfo`). `isGetAward` has the same order. */
	ids: number[] = [];
	isGetAward: boolean[] = [];
	/** Level of the hero statue. */
	level = 0;
	exp = 0;
}

export interface Res_Achievement_GetInitData extends ABS_Res {
	/** The section of the save data itself, not a copy. */
	achievement?: StorageData_Achievement;
}

export interface Req_Achievement_GetReward {
	configId: number;
}

export interface Req_Achievement_AddExp {
	level: number;
	exp: number;
}
