/*
 * Draws the daily task list and the reward chests from one shared model. `Show` and two events
 * lead to the same two update methods, which read the model again each time. The list is only told
 * how many rows it has, and the callback from `onLoad` fills a row by its index. A click on a
 * chest goes to the model, and the chests are drawn again when the points event arrives.
 */
import { showRows } from "@/Components/Other/showRows";
import type { ScrollViewLayout } from "@/Components/ScrollView/ScrollViewLayout";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { TDailyTaskInfo } from "@/Datas/TableConfig";
import type { ProgressBar } from "@/Engine/Pictures/ProgressBar";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { tween } from "@/Engine/Tween/Tween";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { type DailyTaskActivityRewardInfo, M_DailyTask } from "@/Logics/MVCS/Model/M_DailyTask";
import { ActivityChild } from "./ActivityChild";
import type { ActivityDailyPointBox } from "./ActivityDailyPointBox";
import { WinActivityDailyTaskItem } from "./WinActivityDailyTaskItem";

const BAR_SECONDS = 0.3;

/** Page with the daily tasks, and with the chests for activity points. */
export class ActivityDailyTask extends ActivityChild {
	@stored nd_point_box_template!: ActivityDailyPointBox;
	/** Parent of the chests, which stand along the progress bar. */
	@stored nd_point_pos!: Node;
	@stored nd_point_progress!: ProgressBar;
	@stored lb_cur_point!: Label;
	@stored svl_list!: ScrollViewLayout;

	override onLoad(): void {
		this.svl_list.RegisterUpdateItemCb(WinActivityDailyTaskItem, (row, index) => {
			row.Show(this.mM_DailyTask.taskInfo[index]);
		});
		BFW.EventMgr.On(EnumGlobalEvent.eDailyTaskDataUpdate, this.UpdateTaskList, this);
		BFW.EventMgr.On(EnumGlobalEvent.eDailyTaskActivityPointUpdate, this.UpdatePointProgress, this);
	}

	override onDestroy(): void {
		BFW.EventMgr.OffTarget(this);
	}

	override Show(): void {
		this.UpdatePointProgress();
		this.UpdateTaskList();
	}

	private get mM_DailyTask(): M_DailyTask {
		return Get(M_DailyTask);
	}

	private UpdateTaskList(): void {
		// An event can arrive while the page is not live. The update is then skipped, and the next
		// `Show` draws both parts from the model.
		if (this.node.isLive) this.svl_list.ResetData(this.mM_DailyTask.taskInfo.length);
	}

	private UpdatePointProgress(): void {
		if (!this.node.isLive) return;

		const { activityInfo, activityPoint } = this.mM_DailyTask;
		// The last chest sets the scale of the whole bar. If it needs 100 points, `full` is 100.
		const full = TDailyTaskInfo.row(activityInfo.at(-1)?.configId ?? 0).need_point;
		const list = { template: this.nd_point_box_template, parent: this.nd_point_pos, name: "point_box" };
		showRows(list, activityInfo, (box, chest) => this.showBox(box, chest, full));
		this.lb_cur_point.text = `当前活跃度：${activityPoint}`;
		engine.tweens.stopAllOf(this.nd_point_progress.node);
		// The bar moves to the share of points reached and stops at 1. With `full` at 100, 60
		// points give 0.6 and 120 points give 1.
		tween(this.nd_point_progress)
			.to(BAR_SECONDS, { fill: Math.min(1, activityPoint / full) })
			.start();
	}

	private showBox(box: ActivityDailyPointBox, chest: DailyTaskActivityRewardInfo, full: number): void {
		const { need_point, empty_box_icon, open_box_icon, close_box_icon } = TDailyTaskInfo.row(chest.configId);
		// Places the chest in proportion to its points. On a bar 500 wide with `full` at 100, a
		// chest for 40 points gets x = 500 * 0.4 - 10 = 190.
		box.node.setPosition(this.nd_point_progress.node.width * (need_point / full) - 10, 0);
		box.lb_point.text = String(need_point);
		// This runs at each points update, so the old listener has to go first. Otherwise a reused
		// box would send several requests for one click.
		box.btn.targetOff(this);
		box.btn.on("click", () => this.mM_DailyTask.GetActivityReward(chest.configId), this);

		if (chest.isComplete && !chest.isGet) box.StartAction();
		else box.StopAction();
		// `isGet` is tested first, so a taken chest looks empty even if `isComplete` is also true.
		const icon = chest.isGet ? empty_box_icon : chest.isComplete ? open_box_icon : close_box_icon;
		CommonHelper.SetSpriteFrame(box.sp_box, icon);
	}
}
