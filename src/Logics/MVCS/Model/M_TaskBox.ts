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
/** The player has something to do: start the task, take its chest, or try again. */
const CALLING = [EnumTaskState.eWaitGet, EnumTaskState.eWaitTimeOpen, EnumTaskState.eOverTime];

/** The chest task that is on, and the seats for the chests that were won. */
export class M_TaskBox extends M {
	/** Null for a moment, between two tasks. */
	taskbox: TaskBox | null = null;
	/** By seat; null: the seat is free. */
	treasureChests: (TreasureChest | null)[] = [];
	seatCount = 6;
	/** How many chests may be opening at once. */
	goblinCount = 1;
	isUnlockAdditionalSeat = false;

	override OnInitData(): Promise<void> {
		this.InitData();
		const data = this.mTaskBoxData;
		const last = data.nearResetTaskTimeStamp;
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

	/** Takes over a new or saved chest task, with what is saved of it. */
	async RunTask(task: TaskBox, { timeStamp, isTimeTask, isCompletes }: StorageData_Task_Data): Promise<void> {
		this.taskbox = task;
		if (!timeStamp && !isTimeTask) {
			task.StartTask();
			task.CompleteTask();
			return;
		}
		if (isCompletes[0]) {
			task.state = EnumTaskState.eWaitGet; // also after a second try, which has no end in the save data
			return;
		}
		if (!timeStamp) return this.UpdateRedPoint(); // waits for the player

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

	/** The chest of the finished task takes the first free seat. Null: there is none, and the task stays. */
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
		this.taskbox = null; // at once: it pays one chest, however fast the player taps
		await saving;
		this.UpdateRedPoint();
		return index;
	}

	/** Somebody begins to open the chest. */
	async Unlock(chest: TreasureChest): Promise<true> {
		chest.Init(chest.config.open_time);
		chest.state = EnumTeasureChestState.eOpening; // at once: nobody else begins with another one meanwhile
		const { index, finishTimeStamp: timeStamp } = chest;
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskBoxUnlockChest, { index, timeStamp });
		this.UpdateRedPoint();
		return true;
	}

	/** Opens it now, for diamonds if it isn't open yet. False: it has been opened before. */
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

	/** False: it has been opened meanwhile, and its seat may hold another one. */
	async Discard(chest: TreasureChest): Promise<boolean> {
		const { index } = chest;
		if (this.treasureChests[index] !== chest) return false;

		this.treasureChests[index] = null;
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskBoxDiscardChest, { index });
		this.UpdateRedPoint();
		return true;
	}

	/** The first of the locked seats, after an advertisement. */
	async UnlockSeat(): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eTaskBoxUnlockSeat);
		this.InitChestData();
		this.UpdateWinTaskBox();
	}

	/** Whether another chest may begin to open. */
	HaveLeftGoblin(): boolean {
		const opening = this.treasureChests.filter((chest) => chest?.state === EnumTeasureChestState.eOpening);
		return opening.length < this.goblinCount;
	}

	GiveUpTask(): void {
		this.taskbox = null;
	}

	/** "SSS" */
	GetTaskLevel(): string {
		return GRADES[(this.taskbox?.config.task_level ?? 1) - 1];
	}

	UpdateWinTaskBox(): void {
		this.UpdateRedPoint();
		BFW.EventMgr.Emit(EnumGlobalEvent.eRefreshWinTaskBox);
	}

	UpdateRedPoint(): void {
		const isCalling = this.taskbox !== null && CALLING.includes(this.taskbox.state);
		const hasOpenChest = this.treasureChests.some((chest) => chest?.state === EnumTeasureChestState.eCanGet);
		const isShown = CommonHelper.SystemISLock(EnumSystem.eChest) && (isCalling || hasOpenChest);
		RedPointManager.UpdateRedPointValue(EnumRedPointKey.eChest_HudBottom_Red, isShown);
	}

	/** The chest itself tells the window. */
	TreasureChestOverTime(_chest: TreasureChest): void {}

	/** For developers. */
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
		chest.state = end <= NetData.TimeStamp ? EnumTeasureChestState.eCanGet : EnumTeasureChestState.eOpening;
		return chest;
	}

	/** Once, however often the game starts before the player tries again. */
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
