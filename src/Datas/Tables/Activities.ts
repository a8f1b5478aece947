import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount } from "./kinds";

export interface TActivityRow {
	id: number;
	/** Its `EnumActivityType` member. */
	key: string;
	name: string;
	icon: string;
	/** The order of the tabs. */
	rank: number;
	/** It opens this many days after the player's registration. */
	start_time: number;
	/** Days; 0: no end. */
	open_time: number;
	close_time: number;
	prefab_path: string;
}

@TableTool.RegirsterTable
export class TActivity extends TableBase<TActivityRow>("TActivity") {}

export interface TActivityMonthCardRow {
	/** 1 the week card, 2 the month card. */
	id: number;
	name: string;
	/** Days. */
	reward_time: number;
	/** The watched ads that unlock the card. */
	price: number;
	reward_item: Amount[];
	reward_item_num: number[];
	daily_reward: Amount[];
}

@TableTool.RegirsterTable
export class TActivityMonthCard extends TableBase<TActivityMonthCardRow>("TActivityMonthCard") {}

export interface TActivityFirstRechangeBoxRow {
	id: number;
	/** What the gift is worth, in yuan. */
	price: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TActivityFirstRechangeBox extends TableBase<TActivityFirstRechangeBoxRow>("TActivityFirstRechangeBox") {}

/** The gifts are offered one after the other, over and over. */
export interface TActivityLimitTimeBoxRow {
	id: number;
	gift_bag_name: string;
	/** Seconds on offer. */
	show_time: number;
	original_price: number;
	price: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TActivityLimitTimeBox extends TableBase<TActivityLimitTimeBoxRow>("TActivityLimitTimeBox") {}

export interface TActivityGrowthFundRow {
	id: number;
	/** The player level from which it can be claimed. */
	level: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TActivityGrowthFund extends TableBase<TActivityGrowthFundRow>("TActivityGrowthFund") {}

/** What comes with the extra chest opener. */
export interface TActivityTreasureRow {
	id: number;
	gift_bag_name: string;
	price: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TActivityTreasure extends TableBase<TActivityTreasureRow>("TActivityTreasure") {}
