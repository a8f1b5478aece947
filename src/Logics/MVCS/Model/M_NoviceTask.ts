import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get, M } from "@/Core/MVVM/MVCS/MVCS";
import { EnumHttpUrl, EnumReport, TNoviceTask, type TNoviceTaskRow } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";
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

/** The chain of tasks for beginners, of which one is current. When the chain is done, its last task stays here. */
export class M_NoviceTask extends M {
	config!: TNoviceTaskRow;
	desc = "";
	reward: Item[] = [];
	/** "3/8" */
	progress = "";
	isComplete = false;
	isAllDone = false;
	/** The current task's place in the chain. */
	private mIndex = 0;
	private readonly mTaskNoviceGuide = new TaskNoviceGuide();
	/** Up to here a developer has done the tasks. */
	private mGmDoneTaskIndex = 0;

	override async OnInitData(): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eNoviceTaskInitData);
		this.UpdateData();
	}

	/** The live tasks are about to be made. */
	async InitData(): Promise<void> {
		await this.OnInitData();
		this.mTaskNoviceGuide.init();
	}

	UpdateData(): void {
		const { taskId, isAllDone } = this.mData;
		const config = TNoviceTask.getConfig(taskId ?? 0);
		this.isAllDone = isAllDone || !config; // a newer version may know more tasks
		if (this.isAllDone || !config) return;

		this.mIndex = this.mTask.ids.indexOf(config.id);
		this.config = config;
		this.desc = config.desc.replace("%s", String(config.target_num));
		this.reward = CommonHelper.ChangeToItemList(config.reward);
		this.readProgress();
	}

	/** Claims the current task; the next one takes its place. False: the server has refused. */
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

	/** One of the tasks has got on, maybe not the current one. */
	UpdateTaskProgress(): void {
		if (!this.config || this.isAllDone) return;

		this.readProgress();
		this.UpdateNoviceTaskShow();
		this.mTaskNoviceGuide.checkAndShowGuide();
	}

	/** One of the tasks is done, maybe not the current one. */
	CompleteTask(): void {
		const wasComplete = this.isComplete;
		this.UpdateTaskProgress();
		if (!this.isComplete || wasComplete) return;

		Managers.FlutterMsgMgr.ShowOneInCenter("", EnumPrefabUrl.eNoviceTaskDoneTip);
		BFW.AudioMgr.PlayEffect("mission_completed");
	}

	UpdateNoviceTaskShow(): void {
		BFW.EventMgr.Emit(EnumGlobalEvent.eNoviceTaskUpdate);
	}

	/** Whether the HUD may point at the task itself: nothing points at the place where it is done. */
	CanShowFinger(): boolean {
		return !this.mTaskNoviceGuide.canShowGuide();
	}

	/** The player is where a task of another kind has led him. */
	IsAside(): boolean {
		return this.mTaskNoviceGuide.isAside();
	}

	ReportFinish(configId: number): void {
		Managers.ReportMgr.Report(EnumReport.ex新手任务, new ReportParms_NewPlayerTask(configId));
		Managers.SDKReportMgr.ReportFinishNewPlayerTask(configId);
	}

	/** For developers. */
	DoneCurTask(): void {
		this.currentTask?.Fill();
	}

	/** For developers: all tasks up to this place in the chain. */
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

	/** Some tasks count only from the moment in which they become current. */
	private async beginCurrent(): Promise<void> {
		const task = this.currentTask;
		if (this.isAllDone || this.config.task_type !== 1 || !task || this.mIndex <= this.mGmDoneTaskIndex) return;

		await Get(M_Task).ResetTaskValue(eNovice, task.uuid);
		this.UpdateData();
	}
}
