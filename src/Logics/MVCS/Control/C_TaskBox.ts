import { BFW } from "@/Core/BaseFrameWork/BFW";
import { C, Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { Item } from "@/Logics/Commons/Item";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";
import { EnumTaskState } from "@/Logics/Defines/EnumTaskState";
import { EnumTeasureChestState } from "@/Logics/Defines/EnumTeasureChestState";
import type { TaskBox } from "@/Logics/Games/Task/TaskBox";
import type { TreasureChest } from "@/Logics/Games/Task/TreasureChest";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { Server_Global } from "@/Logics/Managers/NetManager/ServerLogic/Server_Global";
import { M_Global } from "@/Logics/MVCS/Model/M_Global";
import { M_Task } from "@/Logics/MVCS/Model/M_Task";
import { M_TaskBox } from "@/Logics/MVCS/Model/M_TaskBox";
import { C_Global } from "./C_Global";

/** Control of the chest task and of the won chests. Carries out the player's actions. */
export class C_TaskBox extends C {
	mM_TaskBox!: M_TaskBox;
	mM_Task!: M_Task;

	override OnObtainMVCS(): void {
		this.mM_TaskBox = Get(M_TaskBox);
		this.mM_Task = Get(M_Task);
	}

	/** Updates the red point at each new player level. One of these levels unlocks the chest tasks. */
	override OnInitData(): Promise<void> {
		BFW.EventMgr.On(EnumGlobalEvent.ePlayerLevelChange, this.mM_TaskBox.UpdateRedPoint, this.mM_TaskBox);
		return Promise.resolve();
	}

	// ---- chests

	/** Starts to open a chest for free. Does nothing if too many chests are opening already. */
	async UnlockChest(chest: TreasureChest): Promise<void> {
		if (chest.state !== EnumTeasureChestState.eClose || !this.mM_TaskBox.HaveLeftGoblin()) return;
		if (!(await this.mM_TaskBox.Unlock(chest))) return;

		chest.Unlock();
		this.RefreshWinTaskBox();
	}

	/** Opens a chest immediately for diamonds. */
	async QuicklyOpen(chest: TreasureChest): Promise<void> {
		if (!(await this.mM_TaskBox.QuicklyOpen(chest))) return;

		chest.QuicklyOpen();
		this.RefreshWinTaskBox();
	}

	async OpenAndGetChestReward(chest: TreasureChest): Promise<void> {
		if (chest.quicklyOpenDiamond > 0 || chest.leftTime > 0) {
			engine.platform.console.error("还没到达解锁时间");
			return;
		}
		if (!(await this.mM_TaskBox.QuicklyOpen(chest))) return;

		chest.ClearTime();
		this.RefreshWinTaskBox();
	}

	DiscardChest(chest: TreasureChest): void {
		this.mM_TaskBox.Discard(chest);
		chest.ClearTime();
		this.RefreshWinTaskBox();
	}

	// ---- the chest task

	StartTask(): void {
		const task = this.mM_TaskBox.taskbox;
		if (!task) return;

		task.StartTask();
		this.mM_Task.StartTask(NetData.TimeStamp + 1000 * task.config.limit_time);
		this.RefreshWinTaskBox();
	}

	ResetTask(): void {
		const task = this.openTask;
		if (!task) return;

		task.ResetTask();
		this.mM_Task.ResetTaskForTaskBox(task.type, task.uuid);
		this.RefreshWinTaskBox();
	}

	/** Replaces the chest task with another task, for diamonds or for free. */
	async ReplaceTask(diamonds = 0): Promise<void> {
		const task = this.openTask;
		if (!task) return;

		await this.mM_Task.ReplaceTaskForTaskBox(task.type, task.uuid, diamonds);
		this.mM_TaskBox.UpdateRedPoint();
		this.RefreshWinTaskBox();
		const box = this.mM_TaskBox.taskbox?.config.box_id;
		Managers.FlutterMsgMgr.ShowOneInCenter(`${box},宝箱已刷新！`, EnumPrefabUrl.eBoxTaskDoneTip);
	}

	GiveUpTask(): void {
		const task = this.mM_TaskBox.taskbox;
		if (!task) return;

		task.GiveUpTask();
		this.mM_Task.GiveUpTask(task.type, task.uuid);
		this.mM_TaskBox.GiveUpTask();
		this.RefreshWinTaskBox();
	}

	/**
	 * Puts the chest of the completed task on a free seat, and calls `onSeat` with the seat's index. Offers gold if no
	 * seat is free.
	 */
	async CompleteTaskAndGetReward(onSeat: (seat: number) => void): Promise<void> {
		const task = this.mM_TaskBox.taskbox;
		if (task?.state !== EnumTaskState.eWaitGet) return;

		const storing = this.mM_TaskBox.AddChestByTask();
		// Create the next task immediately. Otherwise the player could get the same chest again after a crash.
		const isStored = this.mM_TaskBox.taskbox !== task;
		if (isStored) this.mM_Task.CreateTaskForTaskBox();
		const seat = await storing;
		if (seat === null) this.offerGold(task);
		else onSeat(seat);
	}

	RefreshWinTaskBox(): void {
		BFW.EventMgr.Emit(EnumGlobalEvent.eRefreshWinTaskBox);
	}

	/** Chest task that the player can still reset or replace. Null if there is none. */
	private get openTask(): TaskBox | null {
		const task = this.mM_TaskBox.taskbox;
		return task?.state === EnumTaskState.eWaitGet ? null : task;
	}

	private offerGold(task: TaskBox): void {
		const gold = task.config.reward_exp;
		BFW.UIMgr.Open(EnumWindowType.eTip, {
			tip: `你的宝库已经塞满了宝箱，要不这样吧，把宝箱送我，我折算给你${gold}金币如何？`,
			sureCall: () => this.takeGold(task),
			sureTip: "折算金币",
			title: "宝库已满",
			isDoubleBtn: false,
			hasIcon: false,
		});
	}

	private takeGold(task: TaskBox): void {
		if (this.mM_TaskBox.taskbox !== task) return;

		const gold = task.config.reward_exp;
		this.mM_TaskBox.GiveUpTask();
		Server_Global.AddItem(EnumItemType.eGold, gold);
		Get(M_Global).UpdateLevel();
		this.mM_Task.CreateTaskForTaskBox(); // this request also saves the gold
		this.RefreshWinTaskBox();
		this.mM_TaskBox.UpdateRedPoint();
		Get(C_Global).UpdateMoney();
		Managers.FlutterMsgMgr.ShowSequenceRewardItem([new Item(EnumItemType.eGold, gold)]);
	}
}
