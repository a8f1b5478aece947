/*
 * Draws one goal with its progress and rewards, and offers what fits its state. An open goal has a
 * button that emits an event with a building id, a complete one has a button that requests the
 * reward, and a taken one has a stamp. `Show` can give the row another goal later, so the click
 * handlers read the current one from `mInfo`.
 */
import type { Button } from "@/Components/Button/Button";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { showRows } from "@/Components/Other/showRows";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { TSevenTarget } from "@/Datas/TableConfig";
import type { ProgressBar } from "@/Engine/Pictures/ProgressBar";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { M_SevenDayGoal, type SevenDayItemInfo } from "@/Logics/MVCS/Model/M_SevenDayGoal";
import type { ItemComponent } from "../ItemComponent";

/** Row for one goal of the first seven days. */
export class SevenDayGoalItem extends Component {
	@stored lb_desc!: Label;
	@stored lb_progress!: Label;
	@stored progress!: ProgressBar;
	@stored ssf_progress!: StateSpriteFrame;
	/** Parent of the reward cells, which are copies of `pb_item`. */
	@stored nd_ly!: Node;
	@stored pb_item!: ItemComponent;
	@stored btn_go!: Button;
	@stored btn_get!: Button;
	@stored sp_get_done!: Node;
	/** Null until `Show` is called for the first time. */
	private mInfo: SevenDayItemInfo | null = null;

	override onLoad(): void {
		this.btn_go.on("click", this.OnClickGo, this);
		this.btn_get.on("click", this.OnClickGet, this);
	}

	Show(goal: SevenDayItemInfo): void {
		const { taskDesc, taskValue, taskTotal, isComplete, isGet, award } = goal;
		this.lb_desc.text = taskDesc;
		this.lb_progress.text = `${taskValue}/${taskTotal}`;
		// A total of 0 gives an empty bar instead of a division by zero. 3 of 5 gives 0.6.
		this.progress.fill = taskTotal ? taskValue / taskTotal : 0;
		this.ssf_progress.state = isComplete ? "complete" : "running";
		// Compares the objects themselves. A goal whose values changed in place keeps its cells,
		// and only the texts, bar and buttons are updated. `mInfo` must therefore be set after
		// this check.
		if (this.mInfo !== goal) {
			const list = { template: this.pb_item, parent: this.nd_ly, name: "reward" };
			showRows(list, award, (cell, item) => cell.Show(item, false));
		}
		this.mInfo = goal;

		// Exactly one of the three nodes is visible for each combination of `isComplete` and
		// `isGet`.
		this.btn_get.node.active = isComplete && !isGet;
		this.btn_go.node.active = !isComplete;
		this.sp_get_done.active = isComplete && isGet;
	}

	private OnClickGo(): void {
		if (!this.mInfo) return;

		BFW.EventMgr.Emit(EnumGlobalEvent.eGotoBuild, TSevenTarget.row(this.mInfo.configId).jump_to_building_id);
	}

	private async OnClickGet(): Promise<void> {
		if (!this.mInfo) return;

		await Get(M_SevenDayGoal).GetTaskReward(this.mInfo.index_day, this.mInfo.configId);
		Get(C_Global).UpdateMoney();
	}
}
