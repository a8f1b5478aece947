/*
 * Draws one step of the growth fund and lets the player take its reward. `Show` asks the model
 * whether the step is reached and taken, and redraws the level and the reward cells only for a
 * different step. When `adcpt` calls back, the reward is requested and the row is drawn again.
 */
import type { Button } from "@/Components/Button/Button";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { showRows } from "@/Components/Other/showRows";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { TActivityGrowthFundRow } from "@/Datas/TableConfig";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { ADStateComponent } from "@/Logics/Components/ADStateComponent";
import { M_RechareCard } from "@/Logics/MVCS/Model/M_RechareCard";
import type { ItemComponent } from "../ItemComponent";

/** Row of the growth fund: the reward for one player level. */
export class WinLevelCardItem extends Component {
	@stored lb_lv!: Label;
	/** Background of the row. Changes after the player has taken the reward. */
	@stored sp_state!: StateSpriteFrame;
	@stored btn_get!: Button;
	@stored adcpt!: ADStateComponent;
	@stored nd_get!: Node;
	@stored nd_no!: Node;
	/** Parent of the reward cells, which are copies of `prefab`. */
	@stored nd_reward!: Node;
	@stored prefab!: ItemComponent;
	private data!: TActivityGrowthFundRow;

	Show(step: TActivityGrowthFundRow): void {
		const fund = Get(M_RechareCard);
		const isGet = fund.IsGetLevel(step.id);
		const isReached = fund.CanGetLevel(step);
		// `data` is unset before the first call, so the first step is drawn in full. Later calls
		// with the same row object refresh only the state below.
		if (this.data !== step) this.showStep(step);
		this.data = step;

		this.sp_state.state = isGet ? "active" : "idle";
		this.btn_get.node.active = isReached && !isGet;
		this.nd_get.active = isGet;
		this.nd_no.active = !isReached && !isGet;
	}

	private showStep({ id, level, reward }: TActivityGrowthFundRow): void {
		// The callback keeps the id of this step, so it must be replaced whenever the row gets
		// another step.
		this.adcpt.adEndCallback = () => this.GetReward(id);
		this.lb_lv.text = String(level);
		const list = { template: this.prefab, parent: this.nd_reward, name: "reward" };
		showRows(list, CommonHelper.ChangeToItemList(reward), (cell, item) => cell.Show(item, false, "X"));
	}

	private async GetReward(id: number): Promise<void> {
		await Get(M_RechareCard).GetLevelReward(id);
		// `data` is read after the wait, so the row redraws the step it holds by then, even if
		// that changed during the request.
		this.Show(this.data);
	}
}
