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
	/**
	 * Basic price of one unit of goods or spoils, in gold. For goods, this is the price of the lowest quality. 0 for
	 * other items.
	 */
	price: number;
	desc: string;
	/** Duration of a double-gold item, in seconds. 0 for other items. */
	args: number;
	/**
	 * For goods: the four qualities in which they are sold (keys of `TBuildingItem`). For spoils: the four monsters that
	 * drop them (keys of `TMonster`). Empty for other items.
	 */
	building_item_id: number[];
}

@TableTool.RegirsterTable
export class TItem extends TableBase<TItemRow>("TItem") {}

/** Fragments that a fragment pack can contain. The id is the pack's id in `TItem`. Each pack contains one fragment. */
export interface TRandomDebrisRow {
	id: number;
	item_id: number[];
	/**
	 * Packs are opened in groups of `min_num` to `max_num` packs. All packs of a group contain the same fragment. The
	 * last group can be smaller.
	 */
	min_num: number;
	max_num: number;
}

@TableTool.RegirsterTable
export class TRandomDebris extends TableBase<TRandomDebrisRow>("TRandomDebris") {}

/** Quality of an item, a worker or a monster. The keys 0 to 5 are white, green, blue, purple, gold and red. */
export interface TQualityRow {
	id: number;
	name: string;
	icon: string;
}

@TableTool.RegirsterTable
export class TQuality extends TableBase<TQualityRow>("TQuality") {}
