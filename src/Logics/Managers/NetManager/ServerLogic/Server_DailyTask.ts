import { EnumHttpUrl, EnumReport, TDailyTaskInfo, TDailyTaskListInfo } from "@/Datas/TableConfig";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { Managers } from "@/Logics/Managers/Managers";
import type * as Net from "../NetReqResDataDailyTaskStucture";
import type { ABS_Res } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { giveReward } from "./giveReward";

/** What has been claimed today: the day's tasks, which bring activity points, and the chests that those points open. */
export class Server_DailyTask extends ABS_ServerLogic {
	/** The day's tasks have just been drawn. */
	@OnUrl(EnumHttpUrl.eDailyTaskInitData)
	InitData(): ABS_Res {
		const day = this.Storage.dailyTask;
		day.activityIds = Object.values(TDailyTaskInfo.GetTables()).map(({ id }) => id);
		day.isGetActivityReward = day.activityIds.map(() => false);
		day.taskIds = [...(this.Storage.task.taskInfo[EnumTaskSystemType.eDaily]?.ids ?? [])];
		day.isGetTaskReward = day.taskIds.map(() => false);
		day.activityPoint = 0;
		return { IsSuccess: true };
	}

	/** The model has checked that the task is done. */
	@OnUrl(EnumHttpUrl.eDailyTaskGetTaskReward)
	GetTaskReward({ configId }: Net.Req_DailyTask_GetReward): ABS_Res {
		const day = this.Storage.dailyTask;
		const place = day.taskIds.indexOf(configId);
		if (place < 0 || day.isGetTaskReward[place]) return { IsSuccess: false };

		const { task_point, reward } = TDailyTaskListInfo.row(configId);
		day.activityPoint += task_point;
		day.isGetTaskReward[place] = true;
		Managers.ReportMgr.Report_Reward(EnumReport.ej加钱_每日任务, reward);
		return { IsSuccess: true, RewardList: giveReward(reward) };
	}

	@OnUrl(EnumHttpUrl.eDailyTaskGetActivityReward)
	GetActivityReward({ configId }: Net.Req_DailyTask_GetActivityReward): ABS_Res {
		const day = this.Storage.dailyTask;
		const place = day.activityIds.indexOf(configId);
		if (place < 0 || day.isGetActivityReward[place]) return { IsSuccess: false };

		const { need_point, reward } = TDailyTaskInfo.row(configId);
		if (need_point > day.activityPoint) return { IsSuccess: false };

		day.isGetActivityReward[place] = true;
		return { IsSuccess: true, RewardList: giveReward(reward) };
	}
}
