import { EnumHttpUrl, TPlayerLevelTask } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import type { Req_LevelTask_GetReward } from "../NetReqResDataLevelTaskStucture";
import type { ABS_Res } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { Server_Global } from "./Server_Global";

/** Server logic for the rewards of the level tasks. */
export class Server_LevelTask extends ABS_ServerLogic {
	@OnUrl(EnumHttpUrl.eLevelTaskInitData)
	InitData(): ABS_Res {
		return { IsSuccess: true };
	}

	/** Gives the reward of a level task. Does not check whether the task is done. */
	@OnUrl(EnumHttpUrl.eLevelTaskGetReward)
	GetReward({ configId }: Req_LevelTask_GetReward): ABS_Res {
		const { levelTask } = this.Storage;
		const index = levelTask.ids.indexOf(configId);
		if (index < 0 || levelTask.isGetAward[index]) return { IsSuccess: false };

		levelTask.isGetAward[index] = true;
		const rewards = CommonHelper.ChangeToItemList(TPlayerLevelTask.row(configId).reward);
		Server_Global.AddItem(rewards);
		levelTask.isAllDone = !levelTask.isGetAward.includes(false);
		return { IsSuccess: true, RewardList: rewards };
	}
}
