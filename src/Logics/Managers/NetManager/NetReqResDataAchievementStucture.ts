import type { ABS_Res } from "./NetReqResDataStucture";

export class StorageData_Achievement {
	/** Every `TAchievementInfo`, in the table's order. */
	ids: number[] = [];
	isGetAward: boolean[] = [];
	/** Also the level of the hero statue. */
	level = 0;
	exp = 0;
}

export interface Res_Achievement_GetInitData extends ABS_Res {
	/** The live section. */
	achievement?: StorageData_Achievement;
}

export interface Req_Achievement_GetReward {
	configId: number;
}

export interface Req_Achievement_AddExp {
	level: number;
	exp: number;
}
