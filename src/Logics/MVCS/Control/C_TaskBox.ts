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

/** What the player does with the chest task and the chests that were won. */
export class C_TaskBox extends C {
	mM_TaskBox!: M_TaskBox;
	mM_Task!: M_Task;

	override OnObtainMVCS(): void {
		this.mM_TaskBox = Get(M_TaskBox);
		this.mM_Task = Get(M_Task);
	}

	/** A level opens the chest tasks, and the first one waits already. */
	override OnInitData(): Promise<void> {
		BFW.EventMgr.On(EnumGlobalEvent.ePlayerLevelChange, this.mM_TaskBox.UpdateRedPoint, this.mM_TaskBox);
		return Promise.resolve();
	}

	// ---- chests

	/** For nothing, if somebody is free to open it. */
	async UnlockChest(chest: TreasureChest): Promise<void> {
		if (chest.state !== EnumTeasureChestState.eClose || !this.mM_TaskBox.HaveLeftGoblin()) return;
		if (!(await this.mM_TaskBox.Unlock(chest))) return;

		chest.Unlock();
		this.RefreshWinTaskBox();
	}

	/** For diamonds. */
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

	/** Another one, for diamonds or for nothing. */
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

	/** The chest goes to a seat, which the window is told. When all are taken the player may have gold instead. */
	async CompleteTaskAndGetReward(onSeat: (seat: number) => void): Promise<void> {
		const task = this.mM_TaskBox.taskbox;
		if (task?.state !== EnumTaskState.eWaitGet) return;

		const storing = this.mM_TaskBox.AddChestByTask();
		// In the same breath, so that no save has both the chest and the task that pays it.
		const isStored = this.mM_TaskBox.taskbox !== task;
		if (isStored) this.mM_Task.CreateTaskForTaskBox();
		const seat = await storing;
		if (seat === null) this.offerGold(task);
		else onSeat(seat);
	}

	RefreshWinTaskBox(): void {
		BFW.EventMgr.Emit(EnumGlobalEvent.eRefreshWinTaskBox);
	}

	/** None once it is done: heroes may do it while the player is asked whether he wants another one. */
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
		this.mM_Task.CreateTaskForTaskBox(); // its request saves the gold too
		this.RefreshWinTaskBox();
		this.mM_TaskBox.UpdateRedPoint();
		Get(C_Global).UpdateMoney();
		Managers.FlutterMsgMgr.ShowSequenceRewardItem([new Item(EnumItemType.eGold, gold)]);
	}
}
