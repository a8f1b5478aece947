import { BFW } from "@/Core/BaseFrameWork/BFW";
import { M } from "@/Core/MVVM/MVCS/MVCS";
import {
	EnumConfig,
	EnumHttpUrl,
	EnumReport,
	EnumSystem,
	EnumWindowType,
	TTaskBoxChestInfo,
	type TTaskBoxChestInfoRow,
} from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import { EnumTaskState } from "@/Logics/Defines/EnumTaskState";
import { EnumTeasureChestState } from "@/Logics/Defines/EnumTeasureChestState";
import type { TaskBox } from "@/Logics/Games/Task/TaskBox";
import { TreasureChest } from "@/Logics/Games/Task/TreasureChest";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_TaskBox } from "@/Logics/Managers/NetManager/NetReqResDataTaskBoxStucture";
import type { StorageData_Task_Data } from "@/Logics/Managers/NetManager/NetReqResDataTaskStucture";
import { RedPointManager } from "@/Logics/Managers/RedPointManager/RedPointManager";
import { ReportParms_ChestTask } from "@/Logics/Managers/ReportManager/ReportParms";
import { Util_Time } from "@/Utils/Util_Time";

const GRADES = ["C", "B", "A", "S", "SS", "SSS"];
/** States in which the chest task waits for the player. */
const WAITS_FOR_PLAYER = [EnumTaskState.eWaitGet, EnumTaskState.eWaitTimeOpen, EnumTaskState.eOverTime];

/** Model of the current chest task, and of the seats for the chests that the player has won. */
export class M_TaskBox extends M {
	/** Current chest task. Null while the next task is being created. */
	taskbox: TaskBox | null = null;
	/** Chests by seat. Null means a free seat. A locked seat holds a chest with the state `eLock`. */
	treasureChests: (TreasureChest | null)[] = [];
	seatCount = 6;
	/** Number of chests that can be opening at the same time. */
	goblinCount = 1;
	isUnlockAdditionalSeat = false;

	override OnInitData(): Promise<void> {
		this.InitData();
		const data = this.mTaskBoxData;
		const last = data.nearResetTaskTimeStamp;
		// The free refreshes of the chest task are renewed only when the game starts, not at midnight.
		if (!last || !Util_Time.IsSameDay_ms(last, NetData.TimeStamp)) {
			data.freeResetBoxTaskCount = CommonHelper.GetTableConfig(EnumConfig.free_reset_box_task_time);
		}
		return Promise.resolve();
	}

	InitData(): void {
		this.goblinCount = this.mTaskBoxData.goblinCount;
		this.isUnlockAdditionalSeat = this.mTaskBoxData.isUnlockAdditionalSeat;
		this.InitChestData();
	}

	InitChestData(): void {
		const { boxId, timeStamps, lockSeatCount } = this.mTaskBoxData;
		for (const chest of this.treasureChests) chest?.ClearTime();
		const firstLocked = this.seatCount - lockSeatCount;
		this.treasureChests = Array.from({ length: this.seatCount }, (_, index) => {
			if (index >= firstLocked) return lockedSeat(index);

			const config = TTaskBoxChestInfo.getConfig(boxId[index] ?? 0);
			return config ? this.restoreChest(index, config, timeStamps[index]) : null;
		});
	}

	/** Sets the current chest task, and its state from the save data. */
	async RunTask(task: TaskBox, { timeStamp, isTimeTask, isCompletes }: StorageData_Task_Data): Promise<void> {
		this.taskbox = task;
		if (!timeStamp && !isTimeTask) {
			task.StartTask();
			task.CompleteTask();
			return;
		}
		// Check this before `timeStamp`, because a completed task can have no `timeStamp`.
		if (isCompletes[0]) {
			task.state = EnumTaskState.eWaitGet;
			return;
		}
		if (!timeStamp) return this.UpdateRedPoint(); // the player must start the task first

		task.finishTimeStamp = timeStamp;
		if (timeStamp > NetData.TimeStamp) {
			task.state = EnumTaskState.eUncomplete;
			task.ContinueTask();
		} else {
			await this.reportOverTime(task);
			task.state = EnumTaskState.eOverTime;
		}
		task.CompleteTask();
		this.UpdateRedPoint();
	}

	/**
	 * Puts the chest of the completed task on a free seat, and returns the seat's index. Returns null if there is no task
	 * or no free seat.
	 */
	async AddChestByTask(): Promise<number | null> {
		const index = this.treasureChests.indexOf(null);
		if (index < 0 || !this.taskbox) {
			engine.platform.console.log("AddTeasureChest", "没有位置存放新的宝箱了");
			return null;
		}
		const config = TTaskBoxChestInfo.row(this.taskbox.config.box_id);
		const { id: boxId, open_time: unlockTime } = config;
		const saving = Managers.NetMgr.Request(EnumHttpUrl.eTaskBoxAddChest, { boxId, index, unlockTime });
		this.treasureChests[index] = this.newChest(index, config);
		// Clear the task before the request ends. Otherwise a fast second tap would get a second chest.
		this.taskbox = null;
		await saving;
		this.UpdateRedPoint();
		return index;
	}

	/** Starts to open a chest. */
	async Unlock(chest: TreasureChest): Promise<true> {
		chest.Init(chest.config.open_time);
		// Set the state before the request. Otherwise fast taps could open too many chests at the same time.
		chest.state = EnumTeasureChestState.eOpening;
		const { index, finishTimeStamp: timeStamp } = chest;
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskBoxUnlockChest, { index, timeStamp });
		this.UpdateRedPoint();
		return true;
	}

	/**
	 * Opens a chest and shows the reward. Costs diamonds if the opening time is not over. Returns false if the chest was
	 * not opened.
	 */
	async QuicklyOpen(chest: TreasureChest): Promise<boolean> {
		const { index, config } = chest;
		if (this.treasureChests[index] !== chest) return false;

		const diamond = chest.state === EnumTeasureChestState.eClose ? chest.openDiamond : chest.quicklyOpenDiamond;
		this.treasureChests[index] = null;
		const result = await Managers.NetMgr.Request(EnumHttpUrl.eTaskBoxQuicklyOpenChest, { index, diamond });
		if (!result.IsSuccess) return false;

		BFW.UIMgr.Open(EnumWindowType.eOpenChest, { chestId: config.id, rewardList: result.RewardList ?? [] });
		this.UpdateRedPoint();
		return true;
	}

	/** Throws a chest away. Returns false if the chest is no longer on its seat. */
	async Discard(chest: TreasureChest): Promise<boolean> {
		const { index } = chest;
		if (this.treasureChests[index] !== chest) return false;

		this.treasureChests[index] = null;
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskBoxDiscardChest, { index });
		this.UpdateRedPoint();
		return true;
	}

	/** Unlocks the first locked seat. This costs one ad card. */
	async UnlockSeat(): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskBoxUnlockSeat);
		this.InitChestData();
		this.UpdateWinTaskBox();
	}

	/** Returns whether one more chest can start to open now. */
	HaveLeftGoblin(): boolean {
		const opening = this.treasureChests.filter((chest) => chest?.state === EnumTeasureChestState.eOpening);
		return opening.length < this.goblinCount;
	}

	GiveUpTask(): void {
		this.taskbox = null;
	}

	/** Returns the grade of the current task, from "C" to "SSS". */
	GetTaskLevel(): string {
		return GRADES[(this.taskbox?.config.task_level ?? 1) - 1];
	}

	UpdateWinTaskBox(): void {
		this.UpdateRedPoint();
		BFW.EventMgr.Emit(EnumGlobalEvent.eRefreshWinTaskBox);
	}

	UpdateRedPoint(): void {
		const isTaskWaiting = this.taskbox !== null && WAITS_FOR_PLAYER.includes(this.taskbox.state);
		const hasOpenChest = this.treasureChests.some((chest) => chest?.state === EnumTeasureChestState.eCanGet);
		const isShown = CommonHelper.SystemISLock(EnumSystem.eChest) && (isTaskWaiting || hasOpenChest);
		RedPointManager.UpdateRedPointValue(EnumRedPointKey.eChest_HudBottom_Red, isShown);
	}

	/** Does nothing, because the chest itself updates the window when its time is over. */
	TreasureChestOverTime(_chest: TreasureChest): void {}

	/** Completes the current chest task. Only for developer commands. */
	AccomplishTask(): void {
		this.taskbox?.Fill();
	}

	private get mTaskBoxData(): StorageData_TaskBox {
		return NetData.StorageData.taskBox;
	}

	private newChest(index: number, config: TTaskBoxChestInfoRow): TreasureChest {
		const chest = new TreasureChest(index);
		chest.config = config;
		chest.boxid = config.id;
		chest.reward = config.reward;
		chest.funOverTime = (open) => this.TreasureChestOverTime(open);
		return chest;
	}

	private restoreChest(index: number, config: TTaskBoxChestInfoRow, end: number | null = null): TreasureChest {
		const chest = this.newChest(index, config);
		if (!end) return chest;

		chest.finishTimeStamp = end;
		if (end <= NetData.TimeStamp) chest.state = EnumTeasureChestState.eCanGet;
		else chest.Unlock();
		return chest;
	}

	/** Reports that the time for a task ran out while the game was closed. Each task is reported only once. */
	private async reportOverTime({ config: { id, task_level, limit_time } }: TaskBox): Promise<void> {
		if (this.mTaskBoxData.isReport) return;

		Managers.ReportMgr.Report(EnumReport.eb宝箱任务超时, new ReportParms_ChestTask(id, task_level, limit_time));
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskBoxOverTimeReport);
	}
}

function lockedSeat(index: number): TreasureChest {
	const chest = new TreasureChest(index);
	chest.state = EnumTeasureChestState.eLock;
	return chest;
}
