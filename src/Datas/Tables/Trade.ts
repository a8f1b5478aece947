import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount, Bounds } from "./kinds";

/** A storage grid of the market; they unlock in order, the free ones first. */
export interface TMarketRow {
	id: number;
	bz: string;
	cost: Amount;
}

@TableTool.RegirsterTable
export class TMarket extends TableBase<TMarketRow>("TMarket") {}

/** Spoils that may stand on the market's high-price list once their cave has reached a level. */
export interface TMarketHeightPriceRow {
	item_id: number;
	building_id: number;
	building_level: number;
}

@TableTool.RegirsterTable
export class TMarketHeightPrice extends TableBase<TMarketHeightPriceRow>("TMarketHeightPrice") {}

/** What the travelling trader asks for. */
export interface TBusinessRow {
	id: number;
	/** The player level. */
	level: number;
	/** Spoils. */
	random_item_id: number[];
	/** The factor on the price. */
	min_max_sale_rate: Bounds;
	/** How many kinds of spoils. */
	min_max_type: Bounds;
	/** How many of each. */
	min_max_num: Bounds;
}

@TableTool.RegirsterTable
export class TBusiness extends TableBase<TBusinessRow>("TBusiness") {}
