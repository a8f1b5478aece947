/*
 * Draws one daily task in a row and handles its two buttons. `Show` copies the task's values into
 * the widgets and keeps the task, and the click handlers later act on that kept task. The flags
 * `isComplete` and `isGet` decide whether the claim button, the go button or the done mark is
 * visible.
 */
import type { Button } from "@/Components/Button/Button";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { showRows } from "@/Components/Other/showRows";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType, TDailyTaskListInfo } from "@/Datas/TableConfig";
import type { ProgressBar } from "@/Engine/Pictures/ProgressBar";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { type DailyTaskTaskInfo, M_DailyTask } from "@/Logics/MVCS/Model/M_DailyTask";
import type { ItemComponent } from "../ItemComponent";

/** Row for one daily task, with its progress and its rewards. */
export class WinActivityDailyTaskItem extends Component {
	@stored lb_task_desc!: Label;
	@stored nd_progress!: ProgressBar;
	@stored ssf_progress!: StateSpriteFrame;
	@stored lb_progress!: Label;
	/** Parent of the reward cells, which are copies of `cell`. */
	@stored nd_ly!: Node;
	@stored cell!: ItemComponent;
	@stored btn_get!: Button;
	@stored btn_go!: Button;
	@stored sp_get_done!: Node;
	@stored nd_red_point!: Node;
	private mData: DailyTaskTaskInfo | null = null;

	override onLoad(): void {
		this.btn_get.on("click", this.OnGetClick, this);
		this.btn_go.on("click", this.OnGoClick, this);
	}

	Show(task: DailyTaskTaskInfo): void {
		const { taskDesc, taskValue, taskTotal, isComplete, isGet, reward } = task;
		this.lb_task_desc.text = taskDesc;
		// A total of 0 gives an empty bar instead of a division by zero. A value of 3 with a total
		// of 4 gives 0.75.
		this.nd_progress.fill = taskTotal ? taskValue / taskTotal : 0;
		this.lb_progress.text = `${taskValue}/${taskTotal}`;
		this.ssf_progress.state = isComplete ? "complete" : "running";
		// Rewards are redrawn only when the row changes to another task, not on each progress
		// update. The comparison must come before `mData` is replaced, because afterwards the ids
		// would be equal.
		if (this.mData?.configId !== task.configId) this.showRewards(reward);
		this.mData = task;

		this.btn_get.node.active = isComplete && !isGet;
		this.nd_red_point.active = isComplete && !isGet;
		this.btn_go.node.active = !isComplete && !isGet;
		this.sp_get_done.active = isComplete && isGet;
	}

	private showRewards(reward: DailyTaskTaskInfo["reward"]): void {
		const list = { template: this.cell, parent: this.nd_ly, name: "reward" };
		showRows(list, reward, (cell, item) => cell.Show(item, false));
	}

	private OnGetClick(): void {
		// Does nothing before the first `Show`, for an unfinished task or for a reward that is
		// already taken.
		if (!this.mData?.isComplete || this.mData.isGet) return;

		Get(M_DailyTask).GetTaskReward(this.mData.configId);
		Get(C_Global).UpdateMoney();
	}

	private OnGoClick(): void {
		// If there is no config row or no building id, the click closes the activity window
		// instead of jumping to a building.
		const building = TDailyTaskListInfo.getConfig(this.mData?.configId ?? 0)?.jump_to_building_id;
		if (building) BFW.EventMgr.Emit(EnumGlobalEvent.eGotoBuild, building);
		else BFW.UIMgr.Close(EnumWindowType.eActivity);
	}
}
