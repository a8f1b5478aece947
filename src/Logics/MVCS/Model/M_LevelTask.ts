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

/** One of the tasks that lead out of a player level. */
export interface LevelTaskItemInfo {
	lv: number;
	configId: number;
	/** With "%s", where the window puts the progress. */
	taskDesc: string;
	taskValue: number;
	taskTotal: number;
	isComplete: boolean;
	/** Claimed. */
	isGet: boolean;
	award: Item[];
	/** Its place in the save data. */
	index: number;
}

/** The tasks of each player level: all must be done and claimed before the player may rise. */
export class M_LevelTask extends M {
	private mMapLevelTask = new Map<number, LevelTaskItemInfo[]>();

	async InitData(): Promise<void> {
		BFW.EventMgr.On(EnumGlobalEvent.ePlayerLevelChange, this.UpdateLevelTask, this);
		await Managers.NetMgr.Request(EnumHttpUrl.eLevelTaskInitData);
		this.mMapLevelTask.clear();
		for (const { id: configId, level: lv, desc: taskDesc, reward } of Object.values(TPlayerLevelTask.GetTables())) {
			const index = this.mData.ids.indexOf(configId);
			const award = CommonHelper.ChangeToItemList(reward);
			const tasks = this.mMapLevelTask.get(lv) ?? [];
			tasks.push({ lv, configId, taskDesc, index, award, ...this.stateOf(index) });
			this.mMapLevelTask.set(lv, tasks);
		}
		this.updateRedPoints();
	}

	/** Of the current level. */
	UpdateData(): void {
		for (const task of this.GetTaskInfo() ?? []) Object.assign(task, this.stateOf(task.index));
		if (this.IsCompleteCurTask()) BFW.EventMgr.Emit(EnumGlobalEvent.eCurLevelTaskAllDone, this.mLevel);
		this.updateRedPoints();
	}

	/** The level window offers it only for tasks that are done. False: the server has refused. */
	async GetTaskReward(configId: number): Promise<boolean> {
		const { IsSuccess, RewardList = [] } = await Managers.NetMgr.Request(EnumHttpUrl.eLevelTaskGetReward, { configId });
		if (!IsSuccess) return false;

		this.UpdateData();
		Managers.FlutterMsgMgr.ShowSequenceRewardItem(RewardList);
		this.UpdateLevelTaskShow();
		return true;
	}

	/** The player has risen: some tasks of the new level count only from now on. */
	async UpdateLevelTask(): Promise<void> {
		if (this.mData.isAllDone) return;

		const fromNow = (this.GetTaskInfo() ?? []).filter(({ configId }) => TPlayerLevelTask.row(configId).task_type === 1);
		for (const { configId } of fromNow) {
			const task = this.liveTasks.find((live) => live.configId === configId);
			if (task) await Get(M_Task).ResetTaskValue(eLevel, task.uuid);
		}
		this.UpdateData();
		this.UpdateLevelTaskShow();
	}

	/** One of the tasks has got on, maybe of another level. */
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

	// ---- the current level; null where it has no tasks

	GetTaskInfo(): LevelTaskItemInfo[] | null {
		return this.mMapLevelTask.get(this.mLevel) ?? null;
	}

	CurTaskCompleteCount(): number | null {
		return this.GetTaskInfo()?.filter(({ isComplete }) => isComplete).length ?? null;
	}

	CurLevelTaskCount(): number | null {
		return this.GetTaskInfo()?.length ?? null;
	}

	/** From 0 to 1. */
	CurLevelTaskProgress(): number | null {
		const count = this.CurLevelTaskCount();
		return count && (this.CurTaskCompleteCount() ?? 0) / count;
	}

	IsCompleteCurTask(): boolean {
		return this.CurLevelTaskProgress() === 1;
	}

	/** For developers. */
	DoneCurTask(): void {
		const ids = this.GetTaskInfo()?.map(({ configId }) => configId) ?? [];
		for (const task of this.liveTasks) if (ids.includes(task.configId)) task.Fill();
	}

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

	/** The first one says that the player may rise. It counts towards the other, whose value is therefore set last. */
	private updateRedPoints(): void {
		const tasks = this.GetTaskInfo() ?? [];
		const hasReward = tasks.some(({ isComplete, isGet }) => isComplete && !isGet);
		const mayRise = tasks.length > 0 && tasks.every(({ isComplete, isGet }) => isComplete && isGet);
		RedPointManager.UpdateRedPointValue(EnumRedPointKey.eLevel_red, mayRise);
		RedPointManager.UpdateRedPointValue(EnumRedPointKey.eLevelTask_red, hasReward || mayRise);
	}
}
