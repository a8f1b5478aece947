import { EnumHttpUrl, TAchievementInfo } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import type * as Net from "../NetReqResDataAchievementStucture";
import type { ABS_Res } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { Server_Global } from "./Server_Global";

/** Server logic for the rewards of achievements. `Server_Task` stores the progress of the achievements. */
export class Server_Achievement extends ABS_ServerLogic {
	@OnUrl(EnumHttpUrl.eAchievementGetInitData)
	GetAchievementInitData(): Net.Res_Achievement_GetInitData {
		return { IsSuccess: true, achievement: this.Storage.achievement };
	}

	/** Gives the reward of an achievement. The caller must check that the player may claim this reward. */
	@OnUrl(EnumHttpUrl.eAchievementGetReward)
	GetReward({ configId }: Net.Req_Achievement_GetReward): ABS_Res {
		const { ids, isGetAward } = this.Storage.achievement;
		const index = ids.indexOf(configId);
		if (index < 0) return { IsSuccess: false };

		isGetAward[index] = true;
		const rewards = CommonHelper.ChangeToItemList(TAchievementInfo.row(configId).reward);
		Server_Global.AddItem(rewards);
		return { IsSuccess: true, RewardList: rewards };
	}

	/** Sets the level and the experience of the hero statue. At present, the game never sends this request. */
	@OnUrl(EnumHttpUrl.eAchievementAddExp)
	AddExp({ level, exp }: Net.Req_Achievement_AddExp): ABS_Res {
		Object.assign(this.Storage.achievement, { level, exp });
		return { IsSuccess: true };
	}
}
