/*
 * Draws one achievement and lets the player take its reward. `Show` stores the achievement and
 * derives the whole row from its two flags, `isComplete` and `isGet`. A tap on the button uses the
 * stored achievement to request the reward and then refreshes the money display.
 */
import type { Button } from "@/Components/Button/Button";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { Toggle } from "@/Engine/Controls/Toggle";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { type AchievementItemInfo, M_Achievement } from "@/Logics/MVCS/Model/M_Achievement";

/** Row for one achievement: its progress, its permanent bonus and its reward. */
export class AchiveListItem extends Component {
	@stored sp_quality!: Sprite;
	@stored sp_icon!: Sprite;
	@stored sp_reward1!: Sprite;
	@stored sp_reward2!: Sprite;
	/** Stamp that is shown after the player has taken the reward. */
	@stored nd_get!: Node;
	@stored nd_red_point!: Node;
	@stored btn_get!: Button;
	/** Shown in place of `btn_get` until the achievement is complete. */
	@stored nd_wait!: Node;
	@stored sp_bar!: Sprite;
	@stored nd_bar_full!: Node;
	@stored tgl_compelte!: Toggle;
	@stored lb_info!: Label;
	@stored lb_skill!: Label;
	@stored lb_exp!: Label;
	@stored lb_reward1!: Label;
	@stored lb_reward2!: Label;
	private task: AchievementItemInfo | null = null;

	override onLoad(): void {
		this.btn_get.on("click", this.OnGetClick, this);
	}

	Show(task: AchievementItemInfo): void {
		const { isComplete, isGet, taskValue, taskTotal, award } = task;
		this.task = task;
		this.lb_info.text = task.taskDesc;
		this.lb_skill.text = task.skillDesc;
		this.lb_exp.text = `${taskValue}/${taskTotal}`;
		// Up to two rewards are shown. If an entry is absent, its label is emptied, so no count of
		// an earlier achievement remains.
		this.lb_reward1.text = String(award[0]?.count ?? "");
		this.lb_reward2.text = String(award[1]?.count ?? "");
		// The bar takes a fraction: 3 of 12 gives 0.25.
		this.sp_bar.fill = taskValue / taskTotal;
		this.nd_bar_full.active = isComplete;
		this.nd_get.active = isGet;
		this.nd_red_point.active = isComplete && !isGet;
		this.tgl_compelte.isOn = isComplete;
		// The button and the red point share one condition, so both vanish once the reward is
		// taken. An incomplete achievement shows `nd_wait` instead, and a finished one with its
		// reward taken shows neither button nor `nd_wait`.
		this.btn_get.node.active = isComplete && !isGet;
		this.nd_wait.active = !isComplete;
		CommonHelper.SetSpriteFrame(this.sp_icon, task.icon);
	}

	private async OnGetClick(): Promise<void> {
		if (!this.task) return;

		// The money display must wait for the reward, otherwise it could still show the old
		// amount. If the request fails with an exception, the display is not refreshed.
		await Get(M_Achievement).GetReward(this.task.configId);
		Get(C_Global).UpdateMoney();
	}
}
