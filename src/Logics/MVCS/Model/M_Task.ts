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
/** The first number of a system's tasks is this times the system. */
const UUIDS = 100_000;

/** Every live task of all six systems. It tells them what happens in the town, and has their progress saved. */
export class M_Task extends M {
	private readonly mFactory = new TaskFactory();
	private mTaskMap = new Map<EnumTaskSystemType, TaskMap>();
	private readonly mIds = Array<number>(EnumTaskSystemType.eCount).fill(0);
	/** While tasks count something: whom to tell of it when all have counted, by system. */
	private mNews: Map<EnumTaskSystemType, () => void> | null = null;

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
		const uuid = UUIDS * system + this.mIds[system]++;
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

	/** By their numbers, in the order in which they came. */
	GetTasks(system: EnumTaskSystemType): TaskMap {
		return this.mTaskMap.get(system) as TaskMap;
	}

	/** The last one. */
	GetTask(system: EnumTaskSystemType): TaskBase | null {
		return [...this.GetTasks(system).values()].at(-1) ?? null;
	}

	/** Something has happened that tasks may count. What the arguments name depends on the type; the second is a hero. */
	UpdateTaskValue(value: number, type: EnumTaskType, arg1: number | null = null, arg2: number | null = null): void {
		const outer = this.mNews;
		const news = new Map<EnumTaskSystemType, () => void>();
		this.mNews = news;
		try {
			for (const tasks of this.mTaskMap.values()) {
				for (const task of tasks.values()) task.UpdateTask(value, type, arg1, arg2);
			}
		} finally {
			this.mNews = outer;
		}
		for (const tell of news.values()) tell();
	}

	TellOnce(system: EnumTaskSystemType, tell: () => void): void {
		if (this.mNews) this.mNews.set(system, tell);
		else tell();
	}

	async SendCompleteTask(system: EnumTaskSystemType, uuid: number): Promise<true> {
		if (system === eTaskBox) {
			await Managers.NetMgr.Request(EnumHttpUrl.eTaskCompleteAllForTaskBox);
			return true;
		}
		const task = this.GetTasks(system).get(uuid) as TaskBase;
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskCompleteTask, { eType: system, configId: task.configId });
		if (task.state === EnumTaskState.eCompleted) task.isComplete = true; // else it has been reset meanwhile
		return true;
	}

	/** Of a chest task also which goal. */
	async SendUpdateTaskData(system: EnumTaskSystemType, uuid: number, value: number, goal?: number): Promise<boolean> {
		const configId = this.GetTasks(system).get(uuid)?.configId;
		if (configId === undefined) return false; // another one has taken its place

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

	// ---- the chest task; its control says when

	async StartTask(timeStamp: number): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskStartForTaskBox, { timeStamp });
	}

	async GiveUpTask(system: EnumTaskSystemType, uuid: number): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskGiveUpForTaskBox);
		this.RemoveTask(system, uuid);
		this.UpdateTaskBox();
	}

	/** The live task begins anew already. */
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

	/** The very first one is always the same. */
	async CreateTaskForTaskBox(isFirst = false): Promise<void> {
		this.GetTasks(eTaskBox).clear();
		const task_id = Managers.GuideMgr.GuideSwitch.FirstGuideMissionId;
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskCreateForTaskBox, isFirst ? { task_id } : undefined);
		this.UpdateTaskBox();
	}

	/** Takes over the chest task that the server has made. */
	UpdateTaskBox(): void {
		const chest = savedOf(eTaskBox);
		if (chest?.isCompletes.includes(false)) this.AddTask(eTaskBox, chest.values, chest.ids[0], false);
	}

	private ItemChangeExp(_isForced: boolean, change: number): void {
		if (change > 0) this.UpdateTaskValue(change, EnumTaskType.ePrestige, EnumItemType.eExp);
	}

	private async ClockZero(): Promise<void> {
		this.GetTasks(eDaily).clear(); // yesterday's tasks hear nothing any more
		await this.drawDailyTasks();
		Get(M_DailyTask).InitData();
		Get(M_DailyTask).UpdateRedPoint(); // what was left of yesterday is gone
		this.addAll(eDaily);
	}

	private async drawDailyTasks(): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskInitDailyTask);
		await Managers.NetMgr.Request(EnumHttpUrl.eDailyTaskInitData);
	}

	private addAll(system: EnumTaskSystemType): void {
		const saved = savedOf(system);
		saved?.ids.forEach((id, place) => {
			this.AddTask(system, saved.values[place], id, saved.isCompletes[place]);
		});
	}
}

function savedOf(system: EnumTaskSystemType): StorageData_Task_Data | undefined {
	return NetData.StorageData.task.taskInfo[system];
}
