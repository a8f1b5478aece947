import { EnumHttpUrl, TAchievementInfo } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import type * as Net from "../NetReqResDataAchievementStucture";
import type { ABS_Res } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { Server_Global } from "./Server_Global";

/** What has been claimed of the achievements, and the hero statue. How far each has come is kept with all tasks. */
export class Server_Achievement extends ABS_ServerLogic {
	@OnUrl(EnumHttpUrl.eAchievementGetInitData)
	GetAchievementInitData(): Net.Res_Achievement_GetInitData {
		return { IsSuccess: true, achievement: this.Storage.achievement };
	}

	/** The model has checked that it is done and not yet claimed. */
	@OnUrl(EnumHttpUrl.eAchievementGetReward)
	GetReward({ configId }: Net.Req_Achievement_GetReward): ABS_Res {
		const { ids, isGetAward } = this.Storage.achievement;
		const place = ids.indexOf(configId);
		if (place < 0) return { IsSuccess: false };

		isGetAward[place] = true;
		const rewards = CommonHelper.ChangeToItemList(TAchievementInfo.row(configId).reward);
		Server_Global.AddItem(rewards);
		return { IsSuccess: true, RewardList: rewards };
	}

	/** In play the statue rises by itself, with the badges that are added. */
	@OnUrl(EnumHttpUrl.eAchievementAddExp)
	AddExp({ level, exp }: Net.Req_Achievement_AddExp): ABS_Res {
		Object.assign(this.Storage.achievement, { level, exp });
		return { IsSuccess: true };
	}
}
