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

/** One of today's tasks, as the activity window shows it. */
export interface DailyTaskTaskInfo {
	configId: number;
	taskDesc: string;
	taskValue: number;
	taskTotal: number;
	isComplete: boolean;
	/** True if the reward has been claimed. */
	isGet: boolean;
	reward: Item[];
}

/** Chest that the player can open after reaching a certain number of activity points. */
export interface DailyTaskActivityRewardInfo {
	configId: number;
	/** True if the player has enough activity points. */
	isComplete: boolean;
	/** True if the chest has been opened. */
	isGet: boolean;
	reward: Item[];
}

/** Model of the daily tasks, and of the chests for the activity points that these tasks give. */
export class M_DailyTask extends M {
	activityPoint = 0;
	private mTaskInfo: DailyTaskTaskInfo[] = [];
	private mActivityInfo: DailyTaskActivityRewardInfo[] = [];

	override OnInitData(): Promise<void> {
		this.InitData();
		return Promise.resolve();
	}

	/** Loads today's tasks. Called when the game starts and when new tasks have been chosen. */
	InitData(): void {
		this.UpdateData();
		BFW.EventMgr.Emit(EnumGlobalEvent.eDailyTaskDataUpdate);
		BFW.EventMgr.Emit(EnumGlobalEvent.eDailyTaskActivityPointUpdate);
	}

	/** Today's tasks. Tasks with a reward to claim come first, and claimed tasks come last. */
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
			if (!row) return []; // Skips a task that a newer version of the game has saved.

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
		this.mActivityInfo = TDailyTaskInfo.rows().map(({ id: configId, need_point, reward }) => ({
			configId,
			isComplete: activityPoint >= need_point,
			isGet: isGetActivityReward[activityIds.indexOf(configId)] ?? false,
			reward: CommonHelper.ChangeToItemList(reward),
		}));
	}

	SortInfo(): void {
		this.mTaskInfo.sort((a, b) => claimableFirst(a, b) || a.configId - b.configId);
	}

	/** Updates `taskInfo` after one of today's tasks has made progress. */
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

		task.isGet = true; // before the request, so that fast taps claim the reward only once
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

	/**
	 * Opens a chest if the player has enough activity points. Does not spend the points. Returns false if the chest
	 * cannot be opened.
	 */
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

	/** Returns whether a reward can be claimed. */
	CheckShowRedPoint(): boolean {
		return [...this.activityInfo, ...this.taskInfo].some(({ isComplete, isGet }) => isComplete && !isGet);
	}

	ReportFinishDayTask(configId: number): void {
		Managers.SDKReportMgr.ReportFinishDayTask(configId);
	}

	/** Completes all daily tasks. Only for developer commands and tests. */
	DoneAllTask(): void {
		for (const task of Get(M_Task).GetTasks(EnumTaskSystemType.eDaily).values()) task.Fill();
	}

	private get mData(): StorageData_DailyTask {
		return NetData.StorageData.dailyTask;
	}

	/** Saved progress of the daily tasks. Undefined before the first daily tasks have been chosen. */
	private get mTask(): StorageData_Task_Data | undefined {
		return NetData.StorageData.task.taskInfo[EnumTaskSystemType.eDaily];
	}

	private progressOf(configId: number) {
		const { ids, isCompletes, values, totals } = this.mTask as StorageData_Task_Data;
		const index = ids.indexOf(configId);
		return { isComplete: isCompletes[index], taskValue: values[index], taskTotal: totals[index] };
	}
}
