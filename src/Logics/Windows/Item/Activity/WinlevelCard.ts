import type { ScrollViewLayout } from "@/Components/ScrollView/ScrollViewLayout";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { stored } from "@/Engine/Prefab/stored";
import type { Label } from "@/Engine/Text/Label";
import { M_RechareCard } from "@/Logics/MVCS/Model/M_RechareCard";
import { ActivityChild } from "./ActivityChild";
import { WinLevelCardItem } from "./WinLevelCardItem";

/** The growth fund: a reward for every level that the player reaches. Everybody has it, so nothing is for sale here. */
export class WinlevelCard extends ActivityChild {
	@stored lb_state!: Label;
	@stored list!: ScrollViewLayout;

	override onLoad(): void {
		this.list.RegisterUpdateItemCb(WinLevelCardItem, (row, index) =>
			row.Show(this.mM_RechargeCard.GetLevelCardList()[index]),
		);
	}

	/** Begins at the first reward that was not taken. */
	override Show(): void {
		this.lb_state.text = "已购买";
		this.list.ResetData(this.mM_RechargeCard.GetLevelCardList().length);
		this.list.ScrollToIndex(this.mM_RechargeCard.GetLevelListIndex());
	}

	private get mM_RechargeCard(): M_RechareCard {
		return Get(M_RechareCard);
	}
}
