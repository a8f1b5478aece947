import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount, Bounds } from "./kinds";

/** Carriage of the post station. */
export interface TPostRow {
	id: number;
	/** 1 if every player has the carriage, 2 if the carriage is for sale, 3 if the carriage belongs to the month card. */
	unlock_type: 1 | 2 | 3;
	unlock_cost: Amount | [];
}

@TableTool.RegirsterTable
export class TPost extends TableBase<TPostRow>("TPost") {}

/** Cargo and destinations of the carriages at one player level. */
export interface TPostHorseRow {
	id: number;
	/** Player level. */
	level: number;
	/** Number of kinds of spoils that a carriage needs. */
	type_num: number;
	/** Spoils from which the cargo is chosen at random (keys of `TItem`). */
	random_item_id: number[];
	/** Cities from which the destination is chosen at random (keys of `TPostCity`). */
	random_city_id: number[];
	/** Number of units for each kind of spoils. */
	min_max_num: Bounds;
}

@TableTool.RegirsterTable
export class TPostHorse extends TableBase<TPostHorseRow>("TPostHorse") {}

export interface TPostCityRow {
	id: number;
	quality: number;
	city_name: string;
	xx: number;
	/** Travel time of a carriage, in seconds. Bonuses can shorten this time. */
	cost_time: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TPostCity extends TableBase<TPostCityRow>("TPostCity") {}
