import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get, M } from "@/Core/MVVM/MVCS/MVCS";
import { EnumBroadcastUrl, EnumHttpUrl, EnumTaskType } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { EnumItemEvent } from "@/Logics/Defines/EnumItemEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { EnumTaskState } from "@/Logics/Defines/EnumTaskState";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import type { SavedValue } from "@/Logics/Games/Task/GoalTask";
import { TaskBase } from "@/Logics/Games/Task/TaskBase";
import type { TaskBox } from "@/Logics/Games/Task/TaskBox";
import { TaskFactory } from "@/Logics/Games/Task/TaskFactory";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_Task_Data } from "@/Logics/Managers/NetManager/NetReqResDataTaskStucture";
import { Util_Time } from "@/Utils/Util_Time";
import { M_DailyTask } from "./M_DailyTask";
import { M_LevelTask } from "./M_LevelTask";
import { M_NoviceTask } from "./M_NoviceTask";
import { M_TaskBox } from "./M_TaskBox";

type TaskMap = Map<number, TaskBase>;

const { eTaskBox, eDaily } = EnumTaskSystemType;
/** Number of uuids that are reserved for each task system. */
const UUIDS_PER_SYSTEM = 100_000;

/** Manages the tasks of all task systems. Counts what happens in the town, and saves the progress. */
export class M_Task extends M {
	private readonly mFactory = new TaskFactory();
	private mTaskMap = new Map<EnumTaskSystemType, TaskMap>();
	private readonly mIds = Array<number>(EnumTaskSystemType.eCount).fill(0);
	/**
	 * Functions to call when all tasks have counted the current event. The keys are the task systems. Null between
	 * events.
	 */
	private mDelayedCalls: Map<EnumTaskSystemType, () => void> | null = null;

	override async OnInitData(): Promise<void> {
		TaskBase.Registry = this;
		for (let system = eTaskBox; system < EnumTaskSystemType.eCount; system++) this.mTaskMap.set(system, new Map());
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskGetInitData);
		const drawn = savedOf(eDaily)?.timeStamp;
		if (!drawn || !Util_Time.IsSameDay_ms(drawn, NetData.TimeStamp)) await this.drawDailyTasks();

		Get(M_DailyTask).InitData();
		Get(M_NoviceTask).InitData();
		Get(M_LevelTask).InitData();
		Managers.TaskMgr.RegisterEvent();
		this.InitTask();
		BFW.EventMgr.On(EnumItemEvent.eItemChange + EnumItemType.eExp, this.ItemChangeExp, this);
		BFW.EventMgr.On(EnumBroadcastUrl.eClockZero, this.ClockZero, this);
	}

	InitTask(): void {
		const chest = savedOf(eTaskBox);
		if (chest?.ids.length) this.AddTask(eTaskBox, chest.values, chest.ids[0], chest.isCompletes[0]);
		for (const system of this.mTaskMap.keys()) {
			if (system !== eTaskBox) this.addAll(system);
		}
		if (this.GetTasks(eTaskBox).size === 0) this.CreateTaskForTaskBox(!chest?.ids.length);
	}

	AddTask(system: EnumTaskSystemType, values: SavedValue, configId: number, isComplete: boolean): void {
		const uuid = UUIDS_PER_SYSTEM * system + this.mIds[system]++;
		const task = this.mFactory.GetTask(system, uuid, configId, values, isComplete);
		if (!task) return;

		this.GetTasks(system).set(uuid, task);
		if (system === eTaskBox) Get(M_TaskBox).RunTask(task as TaskBox, savedOf(eTaskBox) as StorageData_Task_Data);
	}

	RemoveTask(system: EnumTaskSystemType, uuid: number): true | undefined {
		if (this.GetTasks(system).delete(uuid)) return true;

		engine.platform.console.error("正在删除一个不存在的任务", system, uuid);
		return undefined;
	}

	/** Returns the live tasks of a system by uuid, in the order in which they were added. */
	GetTasks(system: EnumTaskSystemType): TaskMap {
		return this.mTaskMap.get(system) as TaskMap;
	}

	/** Returns the newest task of a system. Returns null if the system has no task. */
	GetTask(system: EnumTaskSystemType): TaskBase | null {
		return [...this.GetTasks(system).values()].at(-1) ?? null;
	}

	/**
	 * Reports an event to all tasks. The tasks for which the event counts add `value` to their progress. `arg1` is the id
	 * of the item, building or monster. `arg2` is the `THero` id of the hero.
	 */
	UpdateTaskValue(value: number, type: EnumTaskType, arg1: number | null = null, arg2: number | null = null): void {
		const outer = this.mDelayedCalls;
		const delayedCalls = new Map<EnumTaskSystemType, () => void>();
		this.mDelayedCalls = delayedCalls;
		try {
			for (const tasks of this.mTaskMap.values()) {
				for (const task of tasks.values()) task.UpdateTask(value, type, arg1, arg2);
			}
		} finally {
			this.mDelayedCalls = outer;
		}
		for (const call of delayedCalls.values()) call();
	}

	CallAfterCounting(system: EnumTaskSystemType, tell: () => void): void {
		if (this.mDelayedCalls) this.mDelayedCalls.set(system, tell);
		else tell();
	}

	async SendCompleteTask(system: EnumTaskSystemType, uuid: number): Promise<true> {
		if (system === eTaskBox) {
			await Managers.NetMgr.Request(EnumHttpUrl.eTaskCompleteAllForTaskBox);
			return true;
		}
		const task = this.GetTasks(system).get(uuid) as TaskBase;
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskCompleteTask, { eType: system, configId: task.configId });
		// The task may have been reset during the request.
		if (task.state === EnumTaskState.eCompleted) task.isComplete = true;
		return true;
	}

	/**
	 * Saves the progress of a task. `goal` is the index of the goal if the task can have several goals. Returns false if
	 * the task no longer exists.
	 */
	async SendUpdateTaskData(system: EnumTaskSystemType, uuid: number, value: number, goal?: number): Promise<boolean> {
		const configId = this.GetTasks(system).get(uuid)?.configId;
		if (configId === undefined) return false;

		await Managers.NetMgr.RequestSavedLater(EnumHttpUrl.eTaskUpdateTaskData, { eType: system, configId, value, goal });
		return true;
	}

	async ResetTaskValue(system: EnumTaskSystemType, uuid: number): Promise<void> {
		const task = this.GetTasks(system).get(uuid);
		if (!task) {
			engine.platform.console.error("正在重置一个不存在的任务", system, uuid);
			return;
		}
		task.ResetTask();
		for (const detail of task.details) detail.Reset();
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskReset, { eType: system, configId: task.configId });
	}

	// ---- the chest task

	async StartTask(timeStamp: number): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskStartForTaskBox, { timeStamp });
	}

	async GiveUpTask(system: EnumTaskSystemType, uuid: number): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskGiveUpForTaskBox);
		this.RemoveTask(system, uuid);
		this.UpdateTaskBox();
	}

	/** Saves that the chest task starts again from 0. The caller must reset the live task. */
	async ResetTaskForTaskBox(system: EnumTaskSystemType, uuid: number): Promise<void> {
		const task = this.GetTasks(system).get(uuid);
		if (!task) {
			engine.platform.console.error("正在重置一个不存在的任务", system, uuid);
			return;
		}
		const initValue = task.details.map(() => 0);
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskResetForTaskBox, { initValue });
	}

	async ReplaceTaskForTaskBox(system: EnumTaskSystemType, uuid: number, costDiamond: number): Promise<void> {
		const task = this.GetTasks(system).get(uuid) as TaskBox | undefined;
		if (task) {
			this.RemoveTask(system, uuid);
			task.StopTask();
		} else engine.platform.console.error("正在刷新一个不存在的任务", system, uuid);

		await Managers.NetMgr.Request(EnumHttpUrl.eTaskBoxRefreshTask, { costDiamond });
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskRefreshForTaskBox);
		this.UpdateTaskBox();
	}

	/** Creates a random chest task. If `isFirst` is true, creates the task with which every player starts. */
	async CreateTaskForTaskBox(isFirst = false): Promise<void> {
		this.GetTasks(eTaskBox).clear();
		const task_id = Managers.GuideMgr.GuideSwitch.FirstGuideMissionId;
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskCreateForTaskBox, isFirst ? { task_id } : undefined);
		this.UpdateTaskBox();
	}

	/** Creates the live task for the saved chest task, if there is one that is not completed. */
	UpdateTaskBox(): void {
		const chest = savedOf(eTaskBox);
		if (chest?.isCompletes.includes(false)) this.AddTask(eTaskBox, chest.values, chest.ids[0], false);
	}

	// ---- listeners and helpers

	private ItemChangeExp(_isForced: boolean, change: number): void {
		if (change > 0) this.UpdateTaskValue(change, EnumTaskType.ePrestige, EnumItemType.eExp);
	}

	private async ClockZero(): Promise<void> {
		this.GetTasks(eDaily).clear(); // before the request, so that yesterday's tasks stop counting immediately
		await this.drawDailyTasks();
		Get(M_DailyTask).InitData();
		Get(M_DailyTask).UpdateRedPoint(); // yesterday's unclaimed rewards are gone
		this.addAll(eDaily);
	}

	private async drawDailyTasks(): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskInitDailyTask);
		await Managers.NetMgr.Request(EnumHttpUrl.eDailyTaskInitData);
	}

	private addAll(system: EnumTaskSystemType): void {
		const saved = savedOf(system);
		saved?.ids.forEach((id, index) => {
			this.AddTask(system, saved.values[index], id, saved.isCompletes[index]);
		});
	}
}

function savedOf(system: EnumTaskSystemType): StorageData_Task_Data | undefined {
	return NetData.StorageData.task.taskInfo[system];
}
