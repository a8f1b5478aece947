/*
 * Shows the current chest task with its two goals, the seats for won chests, and the buttons that
 * fit the state of the task. Data is read from `M_TaskBox`, taps go to `C_TaskBox`, and the event
 * `eRefreshWinTaskBox` makes `UpdateInfo` redraw everything. A running timed task also has an
 * interval that rewrites the countdown, so a redraw and the closing of the window both clear it.
 * Collecting a reward starts an animation from the detail button to the seat of the chest.
 */
import { showRows } from "@/Components/Other/showRows";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import {
	EnumActivityType,
	EnumConfig,
	EnumWindowType,
	TTaskBoxChestInfo,
	type TTaskBoxInfoRow,
} from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";
import { toWorld } from "@/Engine/Scene/Space";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { EnumTaskState } from "@/Logics/Defines/EnumTaskState";
import type { TaskBox } from "@/Logics/Games/Task/TaskBox";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { C_TaskBox } from "@/Logics/MVCS/Control/C_TaskBox";
import { M_TaskBox } from "@/Logics/MVCS/Model/M_TaskBox";
import { COUNT_DOWN_INTERVAL_MS } from "@/Logics/Windows/countDownInterval";
import type { WinTaskBoxBehavior } from "../Behavior/WinTaskBoxBehavior";
import { WinActivityParams } from "./WinActivity";
import { WinTipParams } from "./WinTip";

/**
 * Local point that `toWorld` converts to find the position of a node in the world.
 */
const ORIGIN = { x: 0, y: 0 };
/** Widths of the start button with one small button beside it, and with two, in design units. */
const [WIDE_START, NARROW_START] = [480, 374];

/** Window of the chest task. Also shows the seats for the chests that the player has won. */
@BFW.Decorator.RegisterWindow
export class WinTaskBox extends BFW_Window<WinTaskBoxBehavior> {
	protected override mKey: string = EnumWindowType.eTaskBox;
	private mM_TaskBox!: M_TaskBox;
	private mC_TaskBox!: C_TaskBox;
	/**
	 * Handle of the interval started by `countDown`. 0 while none is running.
	 */
	private mCountDown = 0;

	override OnLoad(): void {
		this.mM_TaskBox = Get(M_TaskBox);
		this.mC_TaskBox = Get(C_TaskBox);
	}

	override OnOpen(): void {
		this.UpdateInfo();
	}

	/**
	 * Connects the buttons and the refresh event, then hides the novice task.
	 * `OnBeforeCloseAction` shows that task again, so the two calls of `showNewTask` must stay
	 * paired.
	 */
	override OnRegisterEvent(): void {
		this.onTap(this.Behavior.Button_StartTask, this.OnStart);
		this.onTap(this.Behavior.Button_ReplaceTask, this.OnReplace);
		this.onTap(this.Behavior.Button_ResetTask, this.OnReset);
		this.onTap(this.Behavior.Button_Restart, () => this.mC_TaskBox.ResetTask());
		this.onTap(this.Behavior.Button_GiveUp, () => this.mC_TaskBox.GiveUpTask());
		this.onTap(this.Behavior.Button_GetAward, this.OnGetAward);
		this.onTap(this.Behavior.Button_BtnRewardDetail, this.OnRewardDetail);
		this.onTap(this.Behavior.Button_ClickGo, this.OnClickGo);
		this.onEvent(EnumGlobalEvent.eRefreshWinTaskBox, this.UpdateInfo);
		this.showNewTask(false);
	}

	override OnBeforeCloseAction(): void {
		this.showNewTask(true);
	}

	override OnClose(): void {
		this.ClearTime();
	}

	/**
	 * Redraws the window from the model. The old interval must be cleared first, because
	 * `showTask` can start another one and `mCountDown` holds only one handle. Otherwise the old
	 * interval would go on writing to the label and could no longer be cleared.
	 */
	UpdateInfo(): void {
		this.ClearTime();
		this.showSeats();
		// Ends a chest animation that may still be playing, and brings back the button that
		// `ActionGetBox` has hidden.
		this.Behavior.ComGetBox_Action.StopAction();
		this.Behavior.Node_BtnRewardDetail.active = true;
		this.Behavior.Node_ShopInfo.active = false;
		const task = this.mM_TaskBox.taskbox;
		if (task) this.showTask(task); // Between two chest tasks, the window still shows the old task.
	}

	/** Shows or hides the novice task in the HUD. */
	private showNewTask(isShown: boolean): void {
		// Set before the event is emitted, so that listeners that read the flag find the new
		// value.
		Get(C_Global).isShowNewTask = isShown;
		BFW.EventMgr.Emit(EnumGlobalEvent.eNoviceTaskUpdate);
	}

	private showSeats(): void {
		const { Node_Chest: parent, WinTaskBoxChestItem_ChestItem: template } = this.Behavior;
		const { treasureChests, seatCount } = this.mM_TaskBox;
		// Makes one entry for each seat, with null for an empty one. With 4 seats and 2 chests the
		// result is [chest, chest, null, null]. Chests beyond `seatCount` are not shown.
		const chests = Array.from({ length: seatCount }, (_, seat) => treasureChests[seat] ?? null);
		showRows({ template, parent, name: "seat" }, chests, (seat, chest) => {
			if (chest) seat.ShowInfo(chest);
			else seat.HideInfo();
		});
	}

	private showTask(task: TaskBox): void {
		const { TaskBoxGoal_ProgressItem0, TaskBoxGoal_ProgressItem1, StateSpriteFrame_TaskLevel } = this.Behavior;
		TaskBoxGoal_ProgressItem0.Show(task.details[0]);
		TaskBoxGoal_ProgressItem1.Show(task.details[1]);
		StateSpriteFrame_TaskLevel.state = this.mM_TaskBox.GetTaskLevel();
		CommonHelper.SetSpriteFrame(this.Behavior.Sprite_BtnRewardDetail, chestOf(task.config).box_icon);
		this.showButtons(task);
	}

	/**
	 * Chooses the buttons from the state and from whether the task is timed. A finished task shows
	 * only the award button, timed or not. A timed task that has run out of time offers giving up
	 * or restarting. A timed task that waits or runs shows the start button and the replace
	 * button. An untimed task that is not finished has nothing to start, so it shows a tip and the
	 * replace button.
	 */
	private showButtons(task: TaskBox): void {
		const { Node_GiveUp, Node_Restart, Node_StartTask, Node_GetAward } = this.Behavior;
		const { Node_ReplaceTask, Node_ResetTask, Node_LbStartTip, Node_sp_red } = this.Behavior;
		const { state, IsLimitTimeTask: isTimed } = task;
		const isWaiting = isTimed && state === EnumTaskState.eWaitTimeOpen;
		const isRunning = isTimed && state === EnumTaskState.eUncomplete;
		const isOver = isTimed && state === EnumTaskState.eOverTime;
		const isDone = state === EnumTaskState.eWaitGet;
		const isUntimedRunning = !isTimed && !isDone;
		const show = (isShown: boolean, ...nodes: Node[]) => {
			for (const node of nodes) node.active = isShown;
		};
		show(isDone, Node_GetAward);
		show(isOver, Node_GiveUp, Node_Restart);
		show(isWaiting || isRunning, Node_StartTask);
		show(isWaiting || isRunning || isUntimedRunning, Node_ReplaceTask);
		show(isRunning, Node_ResetTask);
		show(isUntimedRunning, Node_LbStartTip);
		show(isWaiting, Node_sp_red);
		// The start button gives up width for the reset button, which appears only while the task
		// runs: 374 instead of 480.
		Node_StartTask.width = isRunning ? NARROW_START : WIDE_START;
		// The label of the start button has two uses: the time limit before the start, and the
		// remaining time afterwards.
		if (isWaiting) this.Behavior.Label_lb.text = `开始（时间限制 ${task.GetLimitTime()}）`;
		if (isRunning) this.countDown(task);
	}

	private countDown(task: TaskBox): void {
		const show = () => {
			this.Behavior.Label_lb.text = `倒计时 ${task.CountDown_Min}`;
		};
		// Written once at once, because the interval first fires only after a full period.
		show();
		this.mCountDown = engine.timers.setInterval(show, COUNT_DOWN_INTERVAL_MS);
	}

	/**
	 * Can also be called when no interval is running, as happens when the window first opens.
	 */
	private ClearTime(): void {
		engine.timers.clear(this.mCountDown);
		this.mCountDown = 0;
	}

	// ---- taps, and the animation of a won chest

	private OnStart(): void {
		// The start button stays visible during the countdown, so a tap on it must do nothing
		// unless the task is still waiting.
		if (this.mM_TaskBox.taskbox?.state === EnumTaskState.eWaitTimeOpen) this.mC_TaskBox.StartTask();
	}

	/**
	 * Asks before the task is replaced. The cost is fixed when the question opens, so the player
	 * pays the price on the button: 0 while free replacements remain, otherwise the price from the
	 * config table. The balance is checked only after the player confirms.
	 */
	private OnReplace(): void {
		const isFree = NetData.StorageData.taskBox.freeResetBoxTaskCount > 0;
		const cost = isFree ? 0 : CommonHelper.GetTableConfig(EnumConfig.reset_box_task_cost);
		const replace = () => {
			if (CommonHelper.CheckIsEnoughItem(EnumItemType.eDiamond, cost)) this.mC_TaskBox.ReplaceTask(cost);
			else CommonHelper.ShowNotEnoughItemTip(EnumItemType.eDiamond);
		};
		const text = "任务不好完成咩？那我再帮你挑一个新的任务吧~";
		const sure = isFree ? "刷新" : `刷新 ${cost}`;
		// The nulls stand for the unused cancel function, cancel text and red text. The last
		// argument adds the diamond to the button only if the replacement costs something.
		BFW.UIMgr.Open(
			EnumWindowType.eTip,
			new WinTipParams(text, replace, sure, "刷新任务", false, null, null, null, !isFree),
		);
	}

	private OnReset(): void {
		const text = "这个任务完不成了吗？不要紧的我可以重置已消耗的时间，但同时也会重置任务进度！";
		const reset = () => this.mC_TaskBox.ResetTask();
		BFW.UIMgr.Open(EnumWindowType.eTip, new WinTipParams(text, reset, "重置", "重置任务"));
	}

	private OnRewardDetail(): void {
		const task = this.mM_TaskBox.taskbox;
		if (!task) return;

		const items = CommonHelper.ChangeToItemList(chestOf(task.config).reward);
		BFW.UIMgr.Open(EnumWindowType.eRewardPreview, items);
	}

	private OnClickGo(): void {
		BFW.UIMgr.Open(EnumWindowType.eActivity, new WinActivityParams(EnumActivityType.eTreasure));
	}

	private OnGetAward(): void {
		// Read before the task is replaced, because `ActionGetBox` needs the old task's table row.
		const config = this.mM_TaskBox.taskbox?.config;
		if (!config) return;

		// The controller passes the seat of the chest to the callback. The row is captured here,
		// so the animation shows the chest of the finished task even if the model already holds
		// the next one.
		this.mC_TaskBox.CompleteTaskAndGetReward((seat) => this.ActionGetBox(seat, config));
		Get(C_Global).UpdateMoney();
	}

	/**
	 * Starts the flight of the chest picture. `seat` is used directly as an index into the
	 * children of `Node_Chest`, so their order must match the seats. The detail button is hidden
	 * during the flight, so that the chest does not appear twice; the next `UpdateInfo` shows it
	 * again.
	 */
	private ActionGetBox(seat: number, config: TTaskBoxInfoRow): void {
		const { Node_BtnRewardDetail, Node_Chest, ComGetBox_Action } = this.Behavior;
		const start = toWorld(Node_BtnRewardDetail, ORIGIN);
		const end = toWorld(Node_Chest.children[seat], ORIGIN);
		Node_BtnRewardDetail.active = false;
		ComGetBox_Action.StartAction(start, end, chestOf(config).box_icon);
	}
}

/**
 * Follows `box_id` from the row of a task to the row of its chest, which holds the icon and the
 * reward.
 */
function chestOf({ box_id }: TTaskBoxInfoRow) {
	return TTaskBoxChestInfo.row(box_id);
}
