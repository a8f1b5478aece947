import { EnumConfig, TActivityMonthCard, type TActivityMonthCardRow } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";
import { NetData } from "@/Logics/Managers/NetManager/NetData";

/** Equal to the keys of `TActivityMonthCard`. */
export enum EnumCardType {
	week = 1,
	month = 2,
}

/** The week card or the month card, as its page shows it. */
export class MonthWeeksInfo {
	/** At once. */
	readonly reward1: Item[];
	/** Every day. */
	readonly reward2: Item[];
	/** What it adds to the town while it runs. */
	readonly values: string[];
	/** From when on the next daily reward can be taken; 0: the player has no such card. */
	endTime = 0;
	readonly config: TActivityMonthCardRow;
	/** Daily rewards. */
	leftDay = 0;

	constructor(readonly type: EnumCardType) {
		this.config = TActivityMonthCard.row(type);
		this.reward1 = CommonHelper.ChangeToItemList(this.config.reward_item);
		this.reward2 = CommonHelper.ChangeToItemList(this.config.daily_reward);
		this.values = type === EnumCardType.week ? weekValues() : monthValues();
	}

	/** Watched ads. */
	get adCount(): number {
		const { week_ad_count, month_ad_count } = NetData.StorageData.rechargCard;
		return this.type === EnumCardType.week ? week_ad_count : month_ad_count;
	}

	/** Today's reward has been taken. */
	get isGet(): boolean {
		return NetData.TimeStamp < this.endTime;
	}

	/** Today's reward is there, or the card itself. */
	get HasRed(): boolean {
		return this.endTime ? !this.isGet && this.leftDay > 0 : this.adCount >= this.config.price;
	}

	get PriceStr(): string {
		return `广告解锁(${this.adCount}/${this.config.price})`;
	}
}

function weekValues(): string[] {
	return [
		hours(EnumConfig.offline_time_add_for_week_card),
		`+${CommonHelper.GetTableConfig(EnumConfig.item_sale_add_for_week_card)}%`,
	];
}

function monthValues(): string[] {
	return [
		hours(EnumConfig.offline_time_add_for_month_card),
		`+${CommonHelper.GetTableConfig(EnumConfig.item_sale_add_for_month_card)}%`,
		`+${CommonHelper.GetTableConfig(EnumConfig.energy_max_limit_for_month_card)}`,
		`+${CommonHelper.GetTableConfig(EnumConfig.gharry_num_add)}`,
	];
}

function hours(
	seconds: EnumConfig.offline_time_add_for_week_card | EnumConfig.offline_time_add_for_month_card,
): string {
	return `+${Math.trunc(CommonHelper.GetTableConfig(seconds) / 3600)}小时`;
}
