import type { ScrollViewLayout } from "@/Components/ScrollView/ScrollViewLayout";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { stored } from "@/Engine/Prefab/stored";
import type { Label } from "@/Engine/Text/Label";
import { M_RechareCard } from "@/Logics/MVCS/Model/M_RechareCard";
import { ActivityChild } from "./ActivityChild";
import { WinLevelCardItem } from "./WinLevelCardItem";

/** Page of the growth fund, which gives rewards for player levels. Every player has this fund. */
export class WinlevelCard extends ActivityChild {
	@stored lb_state!: Label;
	@stored list!: ScrollViewLayout;

	override onLoad(): void {
		this.list.RegisterUpdateItemCb(WinLevelCardItem, (row, index) =>
			row.Show(this.mM_RechargeCard.GetLevelCardList()[index]),
		);
	}

	/** Fills the list, and scrolls to the first reward that the player has not taken. */
	override Show(): void {
		this.lb_state.text = "已购买";
		this.list.ResetData(this.mM_RechargeCard.GetLevelCardList().length);
		this.list.ScrollToIndex(this.mM_RechargeCard.GetLevelListIndex());
	}

	private get mM_RechargeCard(): M_RechareCard {
		return Get(M_RechareCard);
	}
}
