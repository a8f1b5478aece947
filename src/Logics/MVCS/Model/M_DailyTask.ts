import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get, M } from "@/Core/MVVM/MVCS/MVCS";
import {
	EnumActivityType,
	EnumHttpUrl,
	EnumReport,
	EnumSystem,
	EnumWindowType,
	TDailyTaskInfo,
	TDailyTaskListInfo,
} from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { claimableFirst } from "@/Logics/Commons/claimableFirst";
import type { Item } from "@/Logics/Commons/Item";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_DailyTask } from "@/Logics/Managers/NetManager/NetReqResDataDailyTaskStucture";
import type { StorageData_Task_Data } from "@/Logics/Managers/NetManager/NetReqResDataTaskStucture";
import { RedPointManager } from "@/Logics/Managers/RedPointManager/RedPointManager";
import { ReportParms_DailyTask } from "@/Logics/Managers/ReportManager/ReportParms";
import { M_Task } from "./M_Task";

/** One of today's tasks. */
export interface DailyTaskTaskInfo {
	configId: number;
	taskDesc: string;
	taskValue: number;
	taskTotal: number;
	isComplete: boolean;
	/** Claimed. */
	isGet: boolean;
	reward: Item[];
}

/** A chest for activity points. */
export interface DailyTaskActivityRewardInfo {
	configId: number;
	/** There are points enough. */
	isComplete: boolean;
	/** Opened. */
	isGet: boolean;
	reward: Item[];
}

/** The tasks of the day, and the chests for the activity points that they bring. */
export class M_DailyTask extends M {
	activityPoint = 0;
	private mTaskInfo: DailyTaskTaskInfo[] = [];
	private mActivityInfo: DailyTaskActivityRewardInfo[] = [];

	override OnInitData(): Promise<void> {
		this.InitData();
		return Promise.resolve();
	}

	/** The day's tasks have been drawn, or the game has started. */
	InitData(): void {
		this.UpdateData();
		BFW.EventMgr.Emit(EnumGlobalEvent.eDailyTaskDataUpdate);
		BFW.EventMgr.Emit(EnumGlobalEvent.eDailyTaskActivityPointUpdate);
	}

	/** What can be claimed comes first, what has been claimed last. */
	get taskInfo(): readonly DailyTaskTaskInfo[] {
		if (this.mTaskInfo.length === 0) this.UpdateTaskData();
		return this.mTaskInfo;
	}

	get activityInfo(): readonly DailyTaskActivityRewardInfo[] {
		if (this.mActivityInfo.length === 0) this.UpdateActivityData();
		return this.mActivityInfo;
	}

	UpdateData(): void {
		this.UpdateTaskData();
		this.UpdateActivityData();
	}

	UpdateTaskData(): void {
		const { taskIds, isGetTaskReward } = this.mData;
		this.mTaskInfo = (this.mTask?.ids ?? []).flatMap((configId) => {
			const row = TDailyTaskListInfo.getConfig(configId);
			if (!row) return []; // a newer version knows it

			const taskDesc = row.desc.replace("%s", String(row.target_num));
			const reward = CommonHelper.ChangeToItemList(row.reward);
			const isGet = isGetTaskReward[taskIds.indexOf(configId)] ?? false;
			return { configId, taskDesc, isGet, reward, ...this.progressOf(configId) };
		});
		this.SortInfo();
	}

	UpdateActivityData(): void {
		const { activityPoint, activityIds, isGetActivityReward } = this.mData;
		this.activityPoint = activityPoint;
		this.mActivityInfo = Object.values(TDailyTaskInfo.GetTables()).map(({ id: configId, need_point, reward }) => ({
			configId,
			isComplete: activityPoint >= need_point,
			isGet: isGetActivityReward[activityIds.indexOf(configId)] ?? false,
			reward: CommonHelper.ChangeToItemList(reward),
		}));
	}

	SortInfo(): void {
		this.mTaskInfo.sort((a, b) => claimableFirst(a, b) || a.configId - b.configId);
	}

	/** The live task has got on. */
	UpdateSingleTask(configId: number): void {
		const task = this.taskInfo.find((info) => info.configId === configId);
		if (!task) return;

		Object.assign(task, this.progressOf(configId));
		if (task.isComplete) {
			this.SortInfo();
			this.UpdateRedPoint();
			this.ReportFinishDayTask(configId);
		}
		BFW.EventMgr.Emit(EnumGlobalEvent.eDailyTaskDataUpdate);
	}

	async GetTaskReward(configId: number): Promise<boolean> {
		const task = this.taskInfo.find((info) => info.configId === configId);
		if (!task?.isComplete || task.isGet) return false;

		task.isGet = true; // at once: it pays once, however fast the player taps
		const { IsSuccess, RewardList = [] } = await Managers.NetMgr.Request(EnumHttpUrl.eDailyTaskGetTaskReward, {
			configId,
		});
		if (!IsSuccess) return false;

		Managers.FlutterMsgMgr.ShowSequenceRewardItem(RewardList);
		this.UpdateActivityData();
		this.SortInfo();
		BFW.EventMgr.Emit(EnumGlobalEvent.eDailyTaskDataUpdate);
		BFW.EventMgr.Emit(EnumGlobalEvent.eDailyTaskActivityPointUpdate);
		this.UpdateRedPoint();
		return true;
	}

	/** Opens a chest for activity points. */
	async GetActivityReward(configId: number): Promise<boolean> {
		const chest = this.activityInfo.find((info) => info.configId === configId);
		if (!chest?.isComplete || chest.isGet) return false;

		chest.isGet = true;
		const { IsSuccess, RewardList = [] } = await Managers.NetMgr.Request(EnumHttpUrl.eDailyTaskGetActivityReward, {
			configId,
		});
		if (!IsSuccess) return false;

		const icon = TDailyTaskInfo.row(configId).close_box_icon;
		BFW.UIMgr.Open(EnumWindowType.eOpenChest, { chestId: 0, rewardList: RewardList, icon });
		BFW.EventMgr.Emit(EnumGlobalEvent.eDailyTaskActivityPointUpdate);
		Managers.ReportMgr.Report(EnumReport.em每日任务宝箱, new ReportParms_DailyTask(configId));
		this.UpdateRedPoint();
		return true;
	}

	UpdateRedPoint(): void {
		const isShown = CommonHelper.SystemISLock(EnumSystem.eActivity) && this.CheckShowRedPoint();
		RedPointManager.UpdateRedPointValueWithId(EnumRedPointKey.eActivity_Red, EnumActivityType.eDailyTask, isShown);
	}

	/** Whether there is something to claim. */
	CheckShowRedPoint(): boolean {
		return [...this.activityInfo, ...this.taskInfo].some(({ isComplete, isGet }) => isComplete && !isGet);
	}

	ReportFinishDayTask(configId: number): void {
		Managers.SDKReportMgr.ReportFinishDayTask(configId);
	}

	/** For developers. */
	DoneAllTask(): void {
		for (const task of Get(M_Task).GetTasks(EnumTaskSystemType.eDaily).values()) task.Fill();
	}

	private get mData(): StorageData_DailyTask {
		return NetData.StorageData.dailyTask;
	}

	/** None before the first draw. */
	private get mTask(): StorageData_Task_Data | undefined {
		return NetData.StorageData.task.taskInfo[EnumTaskSystemType.eDaily];
	}

	private progressOf(configId: number) {
		const { ids, isCompletes, values, totals } = this.mTask as StorageData_Task_Data;
		const place = ids.indexOf(configId);
		return { isComplete: isCompletes[place], taskValue: values[place], taskTotal: totals[place] };
	}
}
