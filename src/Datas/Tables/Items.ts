import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";

export interface TItemRow {
	id: number;
	name: string;
	/** The item's own id for goods, 0 for other items. */
	item_for_building_worker_id: number;
	/** Kind of item: 2 spoils, 4 worker cards, 5 worker fragments, 6 fragment packs, 1 all other items. */
	type: number;
	init_num: number;
	icon: string;
	/** Key of `TQuality`. Decides the frame around the icon. */
	quality: number;
	/** Basic price of one unit of goods or spoils, in gold. Goods of a higher quality cost more. 0 for other items. */
	price: number;
	desc: string;
	/** Duration of a double-gold item, in seconds. 0 for other items. */
	args: number;
	/**
	 * For goods: one key of `TBuildingItem` for each quality. For spoils: the monsters that drop them (keys of
	 * `TMonster`). Empty for other items.
	 */
	building_item_id: number[];
}

@TableTool.RegirsterTable
export class TItem extends TableBase<TItemRow>("TItem") {}

/** Fragment pack. Each pack contains one random fragment from `item_id`. */
export interface TRandomDebrisRow {
	id: number;
	item_id: number[];
	/** If many packs are opened together, one random draw decides the contents of `min_num` to `max_num` packs. */
	min_num: number;
	max_num: number;
}

@TableTool.RegirsterTable
export class TRandomDebris extends TableBase<TRandomDebrisRow>("TRandomDebris") {}

/** Quality of an item, a worker or a monster, from 0 (white) to 5 (red). */
export interface TQualityRow {
	id: number;
	name: string;
	icon: string;
}

@TableTool.RegirsterTable
export class TQuality extends TableBase<TQualityRow>("TQuality") {}
