/*
 * Passes the month card and the week card from the recharge model to their two items, reading both
 * anew each time the page is shown.
 */
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { stored } from "@/Engine/Prefab/stored";
import { M_RechareCard } from "@/Logics/MVCS/Model/M_RechareCard";
import { ActivityChild } from "./ActivityChild";
import type { MonthCardItem } from "./MonthCardItem";

/** Page with the week card and the month card. */
export class WinMonthCard extends ActivityChild {
	@stored month_card!: MonthCardItem;
	@stored week_card!: MonthCardItem;

	override Show(): void {
		const { monthCard, weekCard } = Get(M_RechareCard);
		this.month_card.UpdateUI(monthCard);
		this.week_card.UpdateUI(weekCard);
	}
}
