import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get, M } from "@/Core/MVVM/MVCS/MVCS";
import { EnumHttpUrl, EnumReport, TNoviceTask, type TNoviceTaskRow } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import type { TaskBase } from "@/Logics/Games/Task/TaskBase";
import TaskNoviceGuide from "@/Logics/Games/Task/TaskNoviceGuide";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_NoviceTask } from "@/Logics/Managers/NetManager/NetReqResDataNoviceTaskStucture";
import type { StorageData_Task_Data } from "@/Logics/Managers/NetManager/NetReqResDataTaskStucture";
import { ReportParms_NewPlayerTask } from "@/Logics/Managers/ReportManager/ReportParms";
import { M_Task } from "./M_Task";

const { eNovice } = EnumTaskSystemType;

/** Model of the novice tasks: tasks for beginners, which the player does one after another. */
export class M_NoviceTask extends M {
	config!: TNoviceTaskRow;
	desc = "";
	reward: Item[] = [];
	/** Progress of the current task, such as "3/8". */
	progress = "";
	isComplete = false;
	isAllDone = false;
	/** Index of the current task in the list of novice tasks. */
	private mIndex = 0;
	private readonly mTaskNoviceGuide = new TaskNoviceGuide();
	/**
	 * Index up to which `DoneToAppointTask` has completed the tasks. These tasks keep their progress when they become the
	 * current task.
	 */
	private mGmDoneTaskIndex = 0;

	override async OnInitData(): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eNoviceTaskInitData);
		this.UpdateData();
	}

	/** Loads the current novice task, and prepares the pointing hand for novice tasks. */
	async InitData(): Promise<void> {
		await this.OnInitData();
		this.mTaskNoviceGuide.init();
	}

	UpdateData(): void {
		const { taskId, isAllDone } = this.mData;
		const config = TNoviceTask.getConfig(taskId ?? 0);
		this.isAllDone = isAllDone || !config; // a newer version of the game may have saved an unknown task
		if (this.isAllDone || !config) return;

		this.mIndex = this.mTask.ids.indexOf(config.id);
		this.config = config;
		this.desc = config.desc.replace("%s", String(config.target_num));
		this.reward = CommonHelper.ChangeToItemList(config.reward);
		this.readProgress();
	}

	/** Claims the reward of the current task and starts the next task. Returns false if the server refuses. */
	async GetTaskReward(): Promise<boolean> {
		const { id: configId } = this.config;
		const { IsSuccess, RewardList = [] } = await Managers.NetMgr.Request(EnumHttpUrl.eNoviceGetReward, { configId });
		if (!IsSuccess) return false;

		this.UpdateData();
		Managers.FlutterMsgMgr.ShowSequenceRewardItem(RewardList);
		await this.beginCurrent();
		this.UpdateNoviceTaskShow();
		this.ReportFinish(configId);
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eStartNoviceTask, this.mData.taskId);
		this.mTaskNoviceGuide.getRewardAndCheck();
		return true;
	}

	/** Updates the progress of the current task. Called when any novice task makes progress. */
	UpdateTaskProgress(): void {
		if (!this.config || this.isAllDone) return;

		this.readProgress();
		this.UpdateNoviceTaskShow();
		this.mTaskNoviceGuide.checkAndShowGuide();
	}

	/** Updates the progress of the current task. Shows a message if the task has just been completed. */
	CompleteTask(): void {
		const wasComplete = this.isComplete;
		this.UpdateTaskProgress();
		if (!this.isComplete || wasComplete) return;

		Managers.FlutterMsgMgr.ShowOneInCenter("", EnumPrefabUrl.eNoviceTaskDoneTip);
		BFW.AudioMgr.PlayEffect(EnumAudioUrl.eTaskDone);
	}

	UpdateNoviceTaskShow(): void {
		BFW.EventMgr.Emit(EnumGlobalEvent.eNoviceTaskUpdate);
	}

	/**
	 * Returns whether the pointing hand may point at the task in the HUD. Returns false while the hand may point at
	 * something in the task's window.
	 */
	CanShowFinger(): boolean {
		return !this.mTaskNoviceGuide.canShowGuide();
	}

	/** Returns whether a task other than the current novice task has led the player to a window that is still open. */
	IsInOtherTaskWindow(): boolean {
		return this.mTaskNoviceGuide.isInOtherTaskWindow();
	}

	ReportFinish(configId: number): void {
		Managers.ReportMgr.Report(EnumReport.ex新手任务, new ReportParms_NewPlayerTask(configId));
		Managers.SDKReportMgr.ReportFinishNewPlayerTask(configId);
	}

	/** Completes the current task. Only for developer commands. */
	DoneCurTask(): void {
		this.currentTask?.Fill();
	}

	/** Completes all tasks up to this index. Only for developer commands. */
	DoneToAppointTask(index: number): void {
		for (const task of [...Get(M_Task).GetTasks(eNovice).values()].slice(0, index + 1)) task.Fill();
		this.mGmDoneTaskIndex = index;
	}

	private get mData(): StorageData_NoviceTask {
		return NetData.StorageData.noviceTask;
	}

	private get mTask(): StorageData_Task_Data {
		return NetData.StorageData.task.taskInfo[eNovice] as StorageData_Task_Data;
	}

	private get currentTask(): TaskBase | undefined {
		return [...Get(M_Task).GetTasks(eNovice).values()].find(({ configId }) => configId === this.config.id);
	}

	private readProgress(): void {
		const { values, totals, isCompletes } = this.mTask;
		this.progress = `${values[this.mIndex]}/${totals[this.mIndex]}`;
		this.isComplete = isCompletes[this.mIndex];
	}

	/**
	 * Sets the progress of the current task back to 0 if the task counts only events after its own start. Tasks that a
	 * developer command has completed keep their progress.
	 */
	private async beginCurrent(): Promise<void> {
		const task = this.currentTask;
		if (this.isAllDone || this.config.task_type !== 1 || !task || this.mIndex <= this.mGmDoneTaskIndex) return;

		await Get(M_Task).ResetTaskValue(eNovice, task.uuid);
		this.UpdateData();
	}
}
