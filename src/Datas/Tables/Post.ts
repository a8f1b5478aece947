import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount, Bounds } from "./kinds";

/** A post carriage. */
export interface TPostRow {
	id: number;
	/** 1: there from the start; 2: bought; 3: while a month card lasts. */
	unlock_type: 1 | 2 | 3;
	unlock_cost: Amount | [];
}

@TableTool.RegirsterTable
export class TPost extends TableBase<TPostRow>("TPost") {}

/** What a carriage must carry. */
export interface TPostHorseRow {
	id: number;
	/** The player level. */
	level: number;
	/** How many kinds of spoils. */
	type_num: number;
	/** Spoils. */
	random_item_id: number[];
	/** Its `TPostCity` may be one of these. */
	random_city_id: number[];
	/** How many of each. */
	min_max_num: Bounds;
}

@TableTool.RegirsterTable
export class TPostHorse extends TableBase<TPostHorseRow>("TPostHorse") {}

export interface TPostCityRow {
	id: number;
	quality: number;
	city_name: string;
	xx: number;
	/** Seconds. */
	cost_time: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TPostCity extends TableBase<TPostCityRow>("TPostCity") {}
