import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import {
	EnumHttpUrl,
	EnumReport,
	type EnumTaskType,
	TTaskBoxChestInfo,
	TTaskBoxInfo,
	type TTaskBoxInfoRow,
	TTaskBoxListInfo,
	type TTaskBoxListInfoRow,
} from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";
import { EnumTaskState } from "@/Logics/Defines/EnumTaskState";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { ReportParms_ChestTask } from "@/Logics/Managers/ReportManager/ReportParms";
import { M_Task } from "@/Logics/MVCS/Model/M_Task";
import { M_TaskBox } from "@/Logics/MVCS/Model/M_TaskBox";
import { Util_Time } from "@/Utils/Util_Time";
import type { SavedValue } from "./GoalTask";
import { TaskBase } from "./TaskBase";
import { TaskDetail } from "./TaskDetail";

const CHECK_INTERVAL_MS = 100;

/** Chest task: a task whose reward is a treasure chest. Some chest tasks have a time limit. */
export class TaskBox extends TaskBase {
	readonly config: TTaskBoxInfoRow;
	/**
	 * Before the start: time limit in seconds. After the start: time when the task ends, in milliseconds on the game
	 * clock. 0 if the task has no time limit.
	 */
	finishTimeStamp: number;
	private readonly mGoals: TTaskBoxListInfoRow[];
	private readonly mWasComplete: boolean;
	private mCountDown = 0;

	constructor(uuid: number, configId: number, value: SavedValue, isComplete: boolean) {
		super(uuid, configId, isComplete);
		this.mWasComplete = isComplete;
		this.config = TTaskBoxInfo.row(NetData.StorageData.taskBox.taskId ?? 0);
		this.finishTimeStamp = this.config.limit_time;
		this.reward = TTaskBoxChestInfo.row(this.config.box_id).reward;

		const values = typeof value === "number" ? [value] : value;
		this.mGoals = this.config.task_list_id.slice(0, values.length).map((id) => TTaskBoxListInfo.row(id));
		this.details = this.mGoals.map(({ target_num, desc, item_type, item_type_args }, goal) => {
			const text = desc.replace("%s", String(target_num));
			return new TaskDetail(values[goal] ?? 0, target_num, text, item_type, item_type_args[0]);
		});
	}

	get type(): EnumTaskSystemType {
		return EnumTaskSystemType.eTaskBox;
	}

	get IsLimitTimeTask(): boolean {
		return this.config.limit_time > 0;
	}

	get RemainingSeconds(): number {
		return (this.finishTimeStamp - NetData.TimeStamp) / 1000;
	}

	/** Remaining time as text, for example "09:59". */
	get CountDown_Min(): string {
		return Util_Time.SecondsToFormatTimeStr_Min(Math.max(0, this.RemainingSeconds));
	}

	/** Returns the time limit as text, for example "10:00". */
	GetLimitTime(): string {
		return Util_Time.SecondsToFormatTimeStr_Min(this.config.limit_time);
	}

	/** Starts the task. If the task has a time limit, also starts the countdown. */
	override StartTask(): void {
		super.StartTask();
		if (this.finishTimeStamp !== 0) this.StartCountDown();
		Get(M_TaskBox).UpdateRedPoint();
		this.ReportStart();
	}

	/** Continues a task whose time limit was running when the game was closed. */
	ContinueTask(): void {
		super.StartTask();
		if (this.finishTimeStamp !== 0) this.StartCountDown(true);
	}

	StartCountDown(keepsFinishTime = false): void {
		this.ClearTimeOut();
		if (!keepsFinishTime) this.finishTimeStamp = NetData.TimeStamp + 1000 * this.config.limit_time;
		this.mCountDown = engine.timers.setInterval(() => {
			if (this.finishTimeStamp <= NetData.TimeStamp) this.OverTime();
		}, CHECK_INTERVAL_MS);
	}

	/** Stops the countdown, because another task replaces this task. */
	StopTask(): void {
		this.ClearTimeOut();
	}

	ClearTimeOut(): void {
		engine.timers.clear(this.mCountDown);
		this.mCountDown = 0;
	}

	override UpdateTask(count: number, type: EnumTaskType, itemId?: number | null, heroId?: number | null): void {
		for (const [index, { target_type, hero_type, item_type, item_type_args }] of this.mGoals.entries()) {
			if (target_type !== type || this.state !== EnumTaskState.eUncomplete) continue;
			if (!TaskBase.CheckHeroLimitPass(hero_type, heroId)) continue;
			if (!TaskBase.CheckItemLimitPass(item_type, item_type_args, itemId)) continue;

			const detail = this.details[index];
			if (!detail.IsComplete()) detail.UpdateValue(detail.value + count);
		}
	}

	override async UpdateTaskEnd(): Promise<void> {
		for (const [goal, { value }] of this.details.entries()) {
			await Get(M_Task).SendUpdateTaskData(this.type, this.uuid, value, goal);
		}
		Get(M_TaskBox).UpdateWinTaskBox();
	}

	override CompleteTask(): void {
		if (this.IsAllComplete()) this.finish();
		else if (this.details.some((detail) => detail.IsComplete())) this.UpdateTaskEnd(); // one of two goals is reached
		Get(M_TaskBox).UpdateRedPoint();
	}

	OverTime(): void {
		this.ClearTimeOut();
		this.state = EnumTaskState.eOverTime;
		Get(M_TaskBox).UpdateWinTaskBox();
		this.ReportUnFinish();
		Managers.NetMgr.Request(EnumHttpUrl.eTaskBoxOverTimeReport);
	}

	/** Starts the task again from 0, with its full time limit. */
	override ResetTask(): void {
		this.ClearTimeOut();
		for (const detail of this.details) detail.Reset();
		this.StartTask();
	}

	/** Does nothing here. `C_TaskBox` removes the task from the models. */
	GiveUpTask(): void {}

	ReportStart(): void {
		this.report(EnumReport.eb宝箱任务开始);
		Managers.SDKReportMgr.ReportStartBoxTask(this.config.id);
	}

	ReportFinish(): void {
		this.report(EnumReport.eb宝箱任务完成);
		Managers.SDKReportMgr.ReportFinishBoxTask(this.config.id);
	}

	ReportUnFinish(): void {
		this.report(EnumReport.eb宝箱任务超时);
		Managers.SDKReportMgr.ReportUnFinishBoxTask(this.config.id);
	}

	private finish(): void {
		this.state = EnumTaskState.eWaitGet;
		this.ClearTimeOut();
		Get(M_Task).SendCompleteTask(this.type, this.uuid);
		Get(M_TaskBox).UpdateWinTaskBox();
		Managers.GuideMgr.CheckFinishChestTask();
		if (!this.mWasComplete) {
			Managers.FlutterMsgMgr.ShowOneInCenter(`${this.config.box_id},宝箱任务完成啦！`, EnumPrefabUrl.eBoxTaskDoneTip);
			BFW.AudioMgr.PlayEffect(EnumAudioUrl.eTaskDone);
		}
		this.ReportFinish();
	}

	private report(id: EnumReport): void {
		const { id: taskId, task_level, limit_time } = this.config;
		Managers.ReportMgr.Report(id, new ReportParms_ChestTask(taskId, task_level, limit_time));
	}
}
