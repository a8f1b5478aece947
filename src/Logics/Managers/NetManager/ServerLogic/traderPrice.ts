import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumConfig, TItem } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { M_Skill } from "@/Logics/MVCS/Model/M_Skill";
import type { StorageDate_BusinessSpoils } from "../NetDataStructure";

/** Returns the gold that the trader pays for all wanted spoils. The price is higher if `withAd` is true. */
export function traderPrice(wishes: readonly StorageDate_BusinessSpoils[], withAd: boolean): number {
	const sum = wishes.reduce(
		(gold, { itemId, needCount, rate }) => gold + needCount * rate * TItem.row(itemId).price,
		0,
	);
	const price = Math.trunc(sum * Get(M_Skill).GetBusinessGold());
	return withAd ? Math.trunc(price * CommonHelper.GetTableConfig(EnumConfig.trader_ad_power_coe)) : price;
}
