import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount } from "./kinds";

export interface TActivityRow {
	id: number;
	/** Name of the `EnumActivityType` member. */
	key: string;
	name: string;
	icon: string;
	/** Order of the tabs in the activity window. Lower numbers come first. */
	rank: number;
	/** Days from the player's registration to the start of the activity. */
	start_time: number;
	/** Duration of the activity, in days. 0 if the activity never ends. */
	open_time: number;
	close_time: number;
	prefab_path: string;
}

@TableTool.RegirsterTable
export class TActivity extends TableBase<TActivityRow>("TActivity") {}

export interface TActivityMonthCardRow {
	/** 1 for the week card, 2 for the month card. */
	id: number;
	name: string;
	/** Number of daily rewards that the card gives. */
	reward_time: number;
	/** Number of ads that the player must watch to get the card. */
	price: number;
	reward_item: Amount[];
	reward_item_num: number[];
	daily_reward: Amount[];
}

@TableTool.RegirsterTable
export class TActivityMonthCard extends TableBase<TActivityMonthCardRow>("TActivityMonthCard") {}

export interface TActivityFirstRechangeBoxRow {
	id: number;
	/** Value of the gift, in yuan. */
	price: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TActivityFirstRechangeBox extends TableBase<TActivityFirstRechangeBoxRow>("TActivityFirstRechangeBox") {}

/** Gift that is offered for a limited time. */
export interface TActivityLimitTimeBoxRow {
	id: number;
	gift_bag_name: string;
	/** Time for which the gift is offered, in seconds. */
	show_time: number;
	original_price: number;
	price: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TActivityLimitTimeBox extends TableBase<TActivityLimitTimeBoxRow>("TActivityLimitTimeBox") {}

export interface TActivityGrowthFundRow {
	id: number;
	/** Player level from which the reward can be claimed. */
	level: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TActivityGrowthFund extends TableBase<TActivityGrowthFundRow>("TActivityGrowthFund") {}

/** Offer that lets the player open two chests at the same time. The player also gets the items in `reward`. */
export interface TActivityTreasureRow {
	id: number;
	gift_bag_name: string;
	price: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TActivityTreasure extends TableBase<TActivityTreasureRow>("TActivityTreasure") {}
