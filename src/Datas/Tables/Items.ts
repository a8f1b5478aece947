import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";

export interface TItemRow {
	id: number;
	name: string;
	/** Goods: their own id, else 0. */
	item_for_building_worker_id: number;
	/** 1 currencies, buffs, tokens and goods; 2 spoils; 4 worker cards; 5 worker fragments; 6 fragment packs. */
	type: number;
	init_num: number;
	icon: string;
	/** The `TQuality` of the frame. */
	quality: number;
	/** Gold for one unit of goods or spoils, else 0. */
	price: number;
	desc: string;
	/** Double-gold items: seconds. */
	args: number;
	/** Goods: their four `TBuildingItem`; spoils: the four `TMonster` that drop them; else empty. */
	building_item_id: number[];
}

@TableTool.RegirsterTable
export class TItem extends TableBase<TItemRow>("TItem") {}

/** How a pack of fragments falls apart; its key is the pack's item. */
export interface TRandomDebrisRow {
	id: number;
	item_id: number[];
	/** One portion holds from `min_num` to `max_num` fragments. */
	min_num: number;
	max_num: number;
}

@TableTool.RegirsterTable
export class TRandomDebris extends TableBase<TRandomDebrisRow>("TRandomDebris") {}

/** White, green, blue, purple, gold and red. */
export interface TQualityRow {
	id: number;
	name: string;
	icon: string;
}

@TableTool.RegirsterTable
export class TQuality extends TableBase<TQualityRow>("TQuality") {}
