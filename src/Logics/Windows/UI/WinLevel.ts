/*
 * Lets the player claim the rewards of the level tasks and then move up one level. `UpdateUI`
 * chooses between the view of the next level and the view of the last level, and `UpdateTask`
 * refreshes the progress whenever the tasks change. The tasks are read from `M_LevelTask` on each
 * use, so the window keeps no copy. After a successful rise, this window closes and the reward
 * window, loaded in advance, takes its place.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType, TBuilding, type TPlayerLevelConfigRow } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Item } from "@/Logics/Commons/Item";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { Managers } from "@/Logics/Managers/Managers";
import { M_Global } from "@/Logics/MVCS/Model/M_Global";
import { type LevelTaskItemInfo, M_LevelTask } from "@/Logics/MVCS/Model/M_LevelTask";
import type { WinLevelBehavior } from "../Behavior/WinLevelBehavior";
import { ItemComponent } from "../Item/ItemComponent";
import { WinLevelTaskItem } from "../Item/level/WinLevelTaskItem";

/** Vertical middle of the frame, its height without tasks, and the height of each task, in design units. */
const SHEET = { y: -34, height: 560, taskHeight: 114 };
/** Number of rewards that fit at full size, and width of the line in design units. More rewards are shown smaller. */
const REWARDS = { count: 5, width: 640 };

/** Window in which the player moves up to the next level. Shows the required tasks and the rewards. */
@BFW.Decorator.RegisterWindow
export class WinLevel extends BFW_Window<WinLevelBehavior> {
	protected override mKey: string = EnumWindowType.eLevel;
	protected override mLayerType = EnumWindowLayerType.eSecondUI;
	/**
	 * True from the request for the next level until the reward window has opened or the attempt
	 * has failed. It stops a second tap from raising the level twice.
	 */
	private isRising = false;

	override OnLoad(): void {
		const { ScrollViewLayout_task_list, ScrollViewLayout_reward, Button_close, Button_level } = this.Behavior;
		ScrollViewLayout_task_list.RegisterUpdateItemCb(null, WinLevelTaskItem, (row, task: LevelTaskItemInfo) => {
			row.Show(task);
			row.RegisterReceiveRewardCb((configId) => this.ReceiveReward(configId));
		});
		ScrollViewLayout_reward.RegisterUpdateItemCb(Item, ItemComponent, (cell, item) => cell.Show(item, true, "X"));
		this.onTap(Button_close, this.close);
		this.onTap(Button_level, this.OnLevelClick);
	}

	override OnOpen(): void {
		this.UpdateUI();
		this.onEvent(EnumGlobalEvent.eLevelTaskUpdate, this.UpdateTask);
	}

	override async OnAfterOpenAction(): Promise<void> {
		this.CheckGuide();
		// Loads the next window in advance, so that it opens without delay.
		await BFW.UIMgr.LoadWindow(EnumWindowType.eLevelReward);
	}

	override OnRegisterEvent(): void {
		this.onEvent(EnumGlobalEvent.eFinishGuide, this.CheckGuide);
	}

	private UpdateUI(): void {
		const { levelConfig, nextLevelConfig, isMaxLevel } = Get(M_Global);
		this.Behavior.Node_player.active = !isMaxLevel;
		this.Behavior.Node_Full.active = isMaxLevel;
		// A missing next level means that the player is at the top, so the view then needs the
		// current row alone.
		if (nextLevelConfig) this.showNextLevel(levelConfig as TPlayerLevelConfigRow, nextLevelConfig);
		else this.showLastLevel(levelConfig as TPlayerLevelConfigRow);
		this.UpdateTask();
	}

	private showNextLevel({ level, reward_item }: TPlayerLevelConfigRow, { desc }: TPlayerLevelConfigRow): void {
		const { LevelIconComponent_Icon, RichText_lv, Node_player, Node_promise } = this.Behavior;
		const { Node_reward, ScrollViewLayout_reward } = this.Behavior;
		const title = `<color=#3fff83> [${desc}] </c>`;
		RichText_lv.text = `<outline width = 2 color = #4F2B1C>升至${title}可获得以下奖励：</outline>`;
		LevelIconComponent_Icon.ShowIcon(level);
		// The promise is visible as long as at least one building unlocks above the current level.
		Node_promise.active = TBuilding.Select(({ unlock_level }) => unlock_level > level).length > 0;
		// The frame grows with the tasks: three tasks give 560 + 3 * 114 = 902. Setting `y` to -34
		// + 451 = 417 moves the upper edge up by half the height, so the middle stays in place.
		Node_player.height = SHEET.height + SHEET.taskHeight * this.tasks.length;
		Node_player.y = SHEET.y + Node_player.height / 2;

		// Eight rewards give a scale of 5 / 8 = 0.625. The width then becomes 640 / 0.625 = 1024,
		// which again covers 640 after scaling. Up to five rewards keep full size, and so does an
		// empty list, because 5 / 0 is `Infinity` and `Math.min` picks 1.
		const scale = Math.min(1, REWARDS.count / reward_item.length);
		Node_reward.setScale(scale);
		Node_reward.width = REWARDS.width / scale;
		ScrollViewLayout_reward.ResetData(CommonHelper.ChangeToItemList(reward_item));
	}

	private showLastLevel({ icon, desc }: TPlayerLevelConfigRow): void {
		CommonHelper.SetSpriteFrame(this.Behavior.Sprite_icon2, icon);
		this.Behavior.Label_lv2.text = `获得【${desc}】荣誉称号！`;
	}

	private UpdateTask(): void {
		// The last level has no tasks to show. The event can still call this method then.
		if (Get(M_Global).isMaxLevel) return;

		const { Node_progress, Button_level, Label_progress_val, Sprite_bar } = this.Behavior;
		const { tasks } = this;
		const total = tasks.length;
		const done = tasks.filter(({ isComplete }) => isComplete).length;
		Node_progress.active = done < total;
		// The button takes the place of the progress once all tasks are complete. Complete is not
		// yet claimed: `OnLevelClick` checks `isGet` separately. Without tasks, both stay hidden.
		Button_level.node.active = total > 0 && done >= total;
		Label_progress_val.text = `进阶职称(${done}/${total})`;
		Sprite_bar.fill = done / total;
		this.Behavior.ScrollViewLayout_task_list.ResetData(tasks);
	}

	/**
	 * The guide is checked after the reward has arrived, because claiming it can change what the
	 * guide should point at.
	 */
	private async ReceiveReward(configId: number): Promise<void> {
		await Get(M_LevelTask).GetTaskReward(configId);
		this.CheckGuide();
	}

	/** Raises the player to the next level, if the rewards of all tasks have been claimed. */
	private async OnLevelClick(): Promise<void> {
		const { tasks } = this;
		// `tasks` was read once above, so both checks in this method look at the same list. Taps
		// during the window's own animation are ignored too.
		if (tasks.length === 0 || this.isRising || this.Action.IsPlaying) return;
		if (tasks.some(({ isGet }) => !isGet)) {
			Managers.FlutterMsgMgr.ShowOneInCenter("进阶前请先领取完奖励哦~");
			return;
		}
		this.isRising = true;
		// `finally` also runs after the early return and after an error, so a failed attempt does
		// not block the button for good.
		try {
			const { IsSuccess } = await Get(M_Global).LevelUp();
			if (!IsSuccess) return;

			this.close();
			await BFW.UIMgr.Open(EnumWindowType.eLevelReward);
		} finally {
			this.isRising = false;
		}
	}

	private CheckGuide(): void {
		Managers.GuideMgr.CheckUpgradeGuide();
	}

	private get tasks(): LevelTaskItemInfo[] {
		// An absent task list becomes an empty one, so callers can use `length` and `filter`
		// without a check.
		return Get(M_LevelTask).GetTaskInfo() ?? [];
	}
}
