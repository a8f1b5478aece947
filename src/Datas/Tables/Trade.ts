import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount, Bounds } from "./kinds";

/** Storage cell of the market. The cells are unlocked in the order of their ids. */
export interface TMarketRow {
	id: number;
	bz: string;
	cost: Amount;
}

@TableTool.RegirsterTable
export class TMarket extends TableBase<TMarketRow>("TMarket") {}

/**
 * Spoils that can get a high price at the market. The cave `building_id` must first reach the level `building_level`.
 */
export interface TMarketHeightPriceRow {
	item_id: number;
	building_id: number;
	building_level: number;
}

@TableTool.RegirsterTable
export class TMarketHeightPrice extends TableBase<TMarketHeightPriceRow>("TMarketHeightPrice") {}

/** Wishes of the travelling trader at one player level. */
export interface TBusinessRow {
	id: number;
	/** Player level. */
	level: number;
	/** Spoils that the trader can ask for (keys of `TItem`). */
	random_item_id: number[];
	/** Factor for the normal price of the spoils. */
	min_max_sale_rate: Bounds;
	/** Number of kinds of spoils that the trader asks for. */
	min_max_type: Bounds;
	/** Number of units for each kind of spoils. */
	min_max_num: Bounds;
}

@TableTool.RegirsterTable
export class TBusiness extends TableBase<TBusinessRow>("TBusiness") {}
