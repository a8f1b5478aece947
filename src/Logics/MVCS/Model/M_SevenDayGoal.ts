import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get, M } from "@/Core/MVVM/MVCS/MVCS";
import {
	EnumActivityType,
	EnumHttpUrl,
	EnumSystem,
	TSevenTarget,
	TSevenTargetReward,
	type TSevenTargetRow,
} from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_SevenDayTask } from "@/Logics/Managers/NetManager/NetReqResDataSevenDayTaskStucture";
import type { ABS_Res } from "@/Logics/Managers/NetManager/NetReqResDataStucture";
import type { StorageData_Task_Data } from "@/Logics/Managers/NetManager/NetReqResDataTaskStucture";
import { RedPointManager } from "@/Logics/Managers/RedPointManager/RedPointManager";
import { Util_Time } from "@/Utils/Util_Time";
import { M_Activity } from "./M_Activity";
import { M_Task } from "./M_Task";

const { eSevenDayGoal } = EnumActivityType;

/** One of the seven-day goals, as the activity window shows it. */
export interface SevenDayItemInfo {
	isComplete: boolean;
	/** True if the reward has been claimed. */
	isGet: boolean;
	taskDesc: string;
	/** Id of the row in `TSevenTarget`. */
	configId: number;
	taskValue: number;
	taskTotal: number;
	award: Item[];
	/** Day to which the goal belongs, from 0. */
	index_day: number;
}

/** Model of the seven-day goals. New goals open on each day on which the player plays. Days count from 0. */
export class M_SevenDayGoal extends M {
	/** Goals by day. */
	private mItemInfo: SevenDayItemInfo[][] = [];
	/** All goals, with their indexes in the saved progress (`task`) and in the saved rewards (`award`). */
	private mGoals: { info: SevenDayItemInfo; task: number; award: number }[] = [];
	private mLockInfo: boolean[] = [];
	/** For each day, whether all goals of the day are completed. */
	private mComplete: boolean[] = [];

	override async OnInitData(): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eActivitySevenDayInitData);
		this.mGoals = TSevenTarget.rows().map((row) => ({
			info: infoOf(row),
			task: this.mTask.ids.indexOf(row.id),
			award: this.mSevenDayTaskData.ids.indexOf(row.id),
		}));
		const days = Object.keys(TSevenTargetReward.GetTables()).keys();
		this.mItemInfo = [...days].map((day) =>
			this.mGoals.map(({ info }) => info).filter(({ index_day }) => index_day === day),
		);
		this.DealData();
	}

	get dayCount(): number {
		return this.mComplete.length;
	}

	DealData(): void {
		this.DealItemInfo();
		this.DealLockInfo();
	}

	/** Updates the goals and their red points from the save data, then the page that shows the goals. */
	UpdateInfo(): void {
		this.DealData();
		this.CheckRedPoint();
		BFW.EventMgr.Emit(EnumGlobalEvent.eSevenDayGoalDataUpdate);
	}

	GetItemInfoByDay(day: number): SevenDayItemInfo[] {
		return [...this.mItemInfo[day]];
	}

	IsLockByIndexDay(day: number): boolean {
		return this.mLockInfo[day];
	}

	IsCompleteDayTask(day: number): boolean {
		return this.mComplete[day];
	}

	CanGetThisDayReward(day: number): boolean {
		return this.mComplete[day] && !this.mSevenDayTaskData.isGetDayAwards[day];
	}

	/** Returns when the goals of this day open, in milliseconds, if the player plays every day. */
	GetUnlockTimeStamp(day: number): number {
		const { startTime, index } = this.mSevenDayTaskData;
		return Util_Time.GetNextDayTimeStamp(startTime ?? NetData.TimeStamp) + Util_Time.DAY * (day - (index ?? 0) - 1);
	}

	async GetTaskReward(day: number, configId: number): Promise<void> {
		const goal = this.mItemInfo[day].find((info) => info.configId === configId);
		if (goal?.isComplete && !goal.isGet) {
			goal.isGet = true; // before the request, so that fast taps claim the reward only once
			this.showReward(await Managers.NetMgr.Request(EnumHttpUrl.eActivitySevenDayGetTaskReward, { configId }));
		}
		this.CheckRedPoint();
	}

	async GetDayReward(day: number): Promise<void> {
		if (this.CanGetThisDayReward(day)) {
			this.showReward(await Managers.NetMgr.Request(EnumHttpUrl.eActivitySevenDayGetDayReward, { day }));
		}
		this.CheckRedPoint();
	}

	/**
	 * Updates the red points of the seven-day goals, and returns whether a reward can be claimed. Returns undefined if
	 * the player cannot see the goals.
	 */
	CheckRedPoint(): boolean | undefined {
		if (!CommonHelper.SystemISLock(EnumSystem.eActivity) || !Get(M_Activity).IsListed(eSevenDayGoal)) return undefined;

		const open = Math.max(this.mLockInfo.lastIndexOf(false), 0);
		let hasReward = false;
		for (let day = 0; day <= open; day++) {
			const isRed =
				this.CanGetThisDayReward(day) || this.mItemInfo[day].some(({ isComplete, isGet }) => isComplete && !isGet);
			const tab = { id: eSevenDayGoal, day_id: day };
			RedPointManager.UpdateRedPointValueWithCustomKV(EnumRedPointKey.eActivity_SevenDay_Red, isRed, tab);
			hasReward ||= isRed;
		}
		RedPointManager.UpdateRedPointValueWithId(EnumRedPointKey.eActivity_Red, eSevenDayGoal, hasReward);
		return hasReward;
	}

	/** Completes all seven-day goals. Only for developer commands and tests. */
	DoneAllTask(): void {
		for (const task of Get(M_Task).GetTasks(EnumTaskSystemType.eSevenDay).values()) task.Fill();
	}

	private get mSevenDayTaskData(): StorageData_SevenDayTask {
		return NetData.StorageData.sevenDayGoal;
	}

	private get mTask(): StorageData_Task_Data {
		return NetData.StorageData.task.taskInfo[EnumTaskSystemType.eSevenDay] as StorageData_Task_Data;
	}

	/** Updates the state of all goals from the save data. */
	private DealItemInfo(): void {
		const { isCompletes, values, totals } = this.mTask;
		for (const { info, task, award } of this.mGoals) {
			info.isComplete = isCompletes[task];
			info.taskValue = values[task];
			info.taskTotal = totals[task];
			info.isGet = this.mSevenDayTaskData.isGetAwards[award];
		}
		this.mComplete = this.mItemInfo.map((goals) => goals.every(({ isComplete }) => isComplete));
	}

	private DealLockInfo(): void {
		this.mLockInfo = this.mItemInfo.map((_, day) => day > (this.mSevenDayTaskData.index ?? 0));
	}

	private showReward({ IsSuccess, RewardList = [] }: ABS_Res): void {
		if (!IsSuccess) return;

		Managers.FlutterMsgMgr.ShowSequenceRewardItem(RewardList);
		BFW.EventMgr.Emit(EnumGlobalEvent.eSevenDayGoalDataUpdate);
	}
}

function infoOf({ id, index_day, desc, target_num, reward }: TSevenTargetRow): SevenDayItemInfo {
	return {
		isComplete: false,
		isGet: false,
		taskDesc: desc.replace("%s", String(target_num)),
		configId: id,
		taskValue: 0,
		taskTotal: target_num,
		award: CommonHelper.ChangeToItemList(reward),
		index_day: index_day - 1,
	};
}
