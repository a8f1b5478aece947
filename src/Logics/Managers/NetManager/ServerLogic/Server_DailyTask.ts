import { EnumHttpUrl, EnumReport, TDailyTaskInfo, TDailyTaskListInfo } from "@/Datas/TableConfig";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { Managers } from "@/Logics/Managers/Managers";
import type * as Net from "../NetReqResDataDailyTaskStucture";
import type { ABS_Res } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { giveReward } from "./giveReward";

/** Server logic for the rewards of the daily tasks, and for the chests that the player gets for activity points. */
export class Server_DailyTask extends ABS_ServerLogic {
	/** Resets the rewards and the activity points after new daily tasks were chosen. */
	@OnUrl(EnumHttpUrl.eDailyTaskInitData)
	InitData(): ABS_Res {
		const day = this.Storage.dailyTask;
		day.activityIds = TDailyTaskInfo.rows().map(({ id }) => id);
		day.isGetActivityReward = day.activityIds.map(() => false);
		day.taskIds = [...(this.Storage.task.taskInfo[EnumTaskSystemType.eDaily]?.ids ?? [])];
		day.isGetTaskReward = day.taskIds.map(() => false);
		day.activityPoint = 0;
		return { IsSuccess: true };
	}

	/** Gives the reward of a daily task. The model checks first that the task is done. */
	@OnUrl(EnumHttpUrl.eDailyTaskGetTaskReward)
	GetTaskReward({ configId }: Net.Req_DailyTask_GetReward): ABS_Res {
		const day = this.Storage.dailyTask;
		const index = day.taskIds.indexOf(configId);
		if (index < 0 || day.isGetTaskReward[index]) return { IsSuccess: false };

		const { task_point, reward } = TDailyTaskListInfo.row(configId);
		day.activityPoint += task_point;
		day.isGetTaskReward[index] = true;
		Managers.ReportMgr.Report_Reward(EnumReport.ej加钱_每日任务, reward);
		return { IsSuccess: true, RewardList: giveReward(reward) };
	}

	@OnUrl(EnumHttpUrl.eDailyTaskGetActivityReward)
	GetActivityReward({ configId }: Net.Req_DailyTask_GetActivityReward): ABS_Res {
		const day = this.Storage.dailyTask;
		const index = day.activityIds.indexOf(configId);
		if (index < 0 || day.isGetActivityReward[index]) return { IsSuccess: false };

		const { need_point, reward } = TDailyTaskInfo.row(configId);
		if (need_point > day.activityPoint) return { IsSuccess: false };

		day.isGetActivityReward[index] = true;
		return { IsSuccess: true, RewardList: giveReward(reward) };
	}
}
