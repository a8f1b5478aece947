import { EnumConfig, TActivityMonthCard, type TActivityMonthCardRow } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";
import { NetData } from "@/Logics/Managers/NetManager/NetData";

/** Cards that the player can unlock with ads, with their ids in `TActivityMonthCard`. */
export enum EnumCardType {
	week = 1,
	month = 2,
}

/** The week card or the month card, as the activity window shows it. */
export class MonthWeeksInfo {
	/** Reward that the player gets when the card is unlocked. */
	readonly reward1: Item[];
	/** Reward that the player can take once a day while the card is active. */
	readonly reward2: Item[];
	/** Bonuses that the card gives while it is active, as texts such as "+2小时". */
	readonly values: string[];
	/**
	 * Time of the next daily reward, in milliseconds. After the last reward, this is the time when the card ends. 0 if
	 * the card is not active.
	 */
	endTime = 0;
	readonly config: TActivityMonthCardRow;
	/** Number of daily rewards that are left. */
	leftDay = 0;

	constructor(readonly type: EnumCardType) {
		this.config = TActivityMonthCard.row(type);
		this.reward1 = CommonHelper.ChangeToItemList(this.config.reward_item);
		this.reward2 = CommonHelper.ChangeToItemList(this.config.daily_reward);
		this.values = type === EnumCardType.week ? weekValues() : monthValues();
	}

	/** Number of watched ads that count towards unlocking the card. */
	get adCount(): number {
		const { week_ad_count, month_ad_count } = NetData.StorageData.rechargCard;
		return this.type === EnumCardType.week ? week_ad_count : month_ad_count;
	}

	/** True if today's reward has been taken. */
	get isGet(): boolean {
		return NetData.TimeStamp < this.endTime;
	}

	/** True if the player can take today's reward or can unlock the card. */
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
