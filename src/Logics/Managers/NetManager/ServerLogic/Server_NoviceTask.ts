/*
 * Leads the player through the novice tasks one by one, in the order of the ids that the task
 * system stores. `taskId` is null both before the first task and after the last one, and
 * `isAllDone` tells the two apart.
 */
import { EnumHttpUrl, TNoviceTask } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import type { Req_NoviceTask_GetReward } from "../NetReqResDataNoviceTaskStucture";
import type { ABS_Res } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { Server_Global } from "./Server_Global";

/** Server logic for the novice tasks. The next task comes after the player has taken the reward. */
export class Server_NoviceTask extends ABS_ServerLogic {
	@OnUrl(EnumHttpUrl.eNoviceTaskInitData)
	InitData(): ABS_Res {
		const { noviceTask } = this.Storage;
		// Without the check, `??=` would start the first task again after the last reward.
		if (!noviceTask.isAllDone) noviceTask.taskId ??= this.tasks?.ids[0] ?? null;
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eNoviceGetReward)
	GetTaskReward({ configId }: Req_NoviceTask_GetReward): ABS_Res {
		const { noviceTask } = this.Storage;
		const index = this.tasks?.ids.indexOf(configId) ?? -1;
		// Taking a reward moves `taskId` on, so a second request for the same task fails here.
		if (configId !== noviceTask.taskId || !this.tasks?.isCompletes[index]) return { IsSuccess: false };

		const rewards = CommonHelper.ChangeToItemList(TNoviceTask.row(configId).reward);
		Server_Global.AddItem(rewards);
		// After the last id the lookup gives undefined, which becomes null and marks the end.
		noviceTask.taskId = this.tasks.ids[index + 1] ?? null;
		noviceTask.isAllDone = noviceTask.taskId === null;
		return { IsSuccess: true, RewardList: rewards };
	}

	private get tasks() {
		return this.Storage.task.taskInfo[EnumTaskSystemType.eNovice];
	}
}
