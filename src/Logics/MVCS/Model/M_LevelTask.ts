import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get, M } from "@/Core/MVVM/MVCS/MVCS";
import { EnumHttpUrl, TPlayerLevelTask } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import type { TaskBase } from "@/Logics/Games/Task/TaskBase";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_LevelTask } from "@/Logics/Managers/NetManager/NetReqResDataLevelTaskStucture";
import type { StorageData_Task_Data } from "@/Logics/Managers/NetManager/NetReqResDataTaskStucture";
import { RedPointManager } from "@/Logics/Managers/RedPointManager/RedPointManager";
import { M_Global } from "./M_Global";
import { M_Task } from "./M_Task";

const { eLevel } = EnumTaskSystemType;

/** One task of a player level. */
export interface LevelTaskItemInfo {
	lv: number;
	configId: number;
	/** Text of the task. The window replaces "%s" with the progress. */
	taskDesc: string;
	taskValue: number;
	taskTotal: number;
	isComplete: boolean;
	/** True if the reward has been claimed. */
	isGet: boolean;
	award: Item[];
	/** Position of the task in the lists of the save data. */
	index: number;
}

/** Model of the level tasks. The player must claim all rewards of a level to reach the next level. */
export class M_LevelTask extends M {
	private mMapLevelTask = new Map<number, LevelTaskItemInfo[]>();

	async InitData(): Promise<void> {
		BFW.EventMgr.On(EnumGlobalEvent.ePlayerLevelChange, this.UpdateLevelTask, this);
		await Managers.NetMgr.Request(EnumHttpUrl.eLevelTaskInitData);
		this.mMapLevelTask.clear();
		for (const { id: configId, level: lv, desc: taskDesc, reward } of TPlayerLevelTask.rows()) {
			const index = this.mData.ids.indexOf(configId);
			const award = CommonHelper.ChangeToItemList(reward);
			const tasks = this.mMapLevelTask.get(lv) ?? [];
			tasks.push({ lv, configId, taskDesc, index, award, ...this.stateOf(index) });
			this.mMapLevelTask.set(lv, tasks);
		}
		this.updateRedPoints();
	}

	/** Updates the tasks of the current level and their red points from the save data. */
	UpdateData(): void {
		for (const task of this.GetTaskInfo() ?? []) Object.assign(task, this.stateOf(task.index));
		if (this.IsCompleteCurTask()) BFW.EventMgr.Emit(EnumGlobalEvent.eCurLevelTaskAllDone, this.mLevel);
		this.updateRedPoints();
	}

	/** Claims the reward of a task. Must only be called for completed tasks, because the server does not check this. */
	async GetTaskReward(configId: number): Promise<boolean> {
		const { IsSuccess, RewardList = [] } = await Managers.NetMgr.Request(EnumHttpUrl.eLevelTaskGetReward, { configId });
		if (!IsSuccess) return false;

		this.UpdateData();
		Managers.FlutterMsgMgr.ShowSequenceRewardItem(RewardList);
		this.UpdateLevelTaskShow();
		return true;
	}

	/** Prepares the tasks of a new player level. Tasks of type 1 start again from 0. */
	async UpdateLevelTask(): Promise<void> {
		if (this.mData.isAllDone) return;

		const toReset = (this.GetTaskInfo() ?? []).filter(({ configId }) => TPlayerLevelTask.row(configId).task_type === 1);
		for (const { configId } of toReset) {
			const task = this.liveTasks.find((live) => live.configId === configId);
			if (task) await Get(M_Task).ResetTaskValue(eLevel, task.uuid);
		}
		this.UpdateData();
		this.UpdateLevelTaskShow();
	}

	/** Updates the tasks of the current level. Called when any level task makes progress. */
	UpdateTaskProgress(): void {
		this.UpdateData();
		this.UpdateLevelTaskShow();
	}

	CompleteTask(): void {
		this.UpdateTaskProgress();
	}

	UpdateLevelTaskShow(): void {
		BFW.EventMgr.Emit(EnumGlobalEvent.eLevelTaskUpdate);
	}

	// ---- tasks of the current level; lists and numbers are null if the level has no tasks

	GetTaskInfo(): LevelTaskItemInfo[] | null {
		return this.mMapLevelTask.get(this.mLevel) ?? null;
	}

	CurTaskCompleteCount(): number | null {
		return this.GetTaskInfo()?.filter(({ isComplete }) => isComplete).length ?? null;
	}

	CurLevelTaskCount(): number | null {
		return this.GetTaskInfo()?.length ?? null;
	}

	/** Returns the completed part of the current level's tasks, from 0 to 1. */
	CurLevelTaskProgress(): number | null {
		const count = this.CurLevelTaskCount();
		return count && (this.CurTaskCompleteCount() ?? 0) / count;
	}

	IsCompleteCurTask(): boolean {
		return this.CurLevelTaskProgress() === 1;
	}

	/** Completes all tasks of the current level. Only for developer commands. */
	DoneCurTask(): void {
		const ids = this.GetTaskInfo()?.map(({ configId }) => configId) ?? [];
		for (const task of this.liveTasks) if (ids.includes(task.configId)) task.Fill();
	}

	// ---- helpers

	private get mData(): StorageData_LevelTask {
		return NetData.StorageData.levelTask;
	}

	private get mLevel(): number {
		return Get(M_Global).Lv.lv;
	}

	private get liveTasks(): TaskBase[] {
		return [...Get(M_Task).GetTasks(eLevel).values()];
	}

	private stateOf(index: number) {
		const { isCompletes, values, totals } = NetData.StorageData.task.taskInfo[eLevel] as StorageData_Task_Data;
		const isGet = this.mData.isGetAward[index] ?? false;
		return { isComplete: isCompletes[index], isGet, taskValue: values[index], taskTotal: totals[index] };
	}

	/**
	 * Updates the red points of the level tasks. Set `eLevelTask_red` last, because a change of `eLevel_red` also changes
	 * `eLevelTask_red`.
	 */
	private updateRedPoints(): void {
		const tasks = this.GetTaskInfo() ?? [];
		const hasReward = tasks.some(({ isComplete, isGet }) => isComplete && !isGet);
		const canLevelUp = tasks.length > 0 && tasks.every(({ isComplete, isGet }) => isComplete && isGet);
		RedPointManager.UpdateRedPointValue(EnumRedPointKey.eLevel_red, canLevelUp);
		RedPointManager.UpdateRedPointValue(EnumRedPointKey.eLevelTask_red, hasReward || canLevelUp);
	}
}
