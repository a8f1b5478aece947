import { TRandomDebris } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { Util_Random } from "@/Utils/Util_Random";
import { Item } from "../Item";

/** Creates items from a table value, such as `[id, count]` or a list of such pairs. Also accepts a list of items. */
export function ChangeToItemList(value: unknown): Item[] {
	if (!Array.isArray(value)) {
		engine.platform.console.error(`转换为Item列表参数错误:${value}`);
		return [];
	}
	const [first] = value;
	if (first instanceof Item) return value.map(({ id, count }) => new Item(id, count));
	if (Array.isArray(first)) return value.map(([id, count]) => new Item(Number(id), Number(count)));
	if (typeof first === "number" || typeof first === "string") return [new Item(Number(first), Number(value[1]))];
	return [];
}

/** Returns the items, but replaces packs of random fragments with their contents. */
export function ElaborationItemList(items: readonly Item[]): Item[] {
	return items.flatMap((item) => openPack(item) ?? [item]);
}

/**
 * Opens fragment packs and returns `count` random fragments. Returns undefined if the item is not a valid fragment
 * pack.
 */
function openPack({ id, count }: Item): Item[] | undefined {
	const pack = TRandomDebris.getConfig(id);
	if (!pack) return undefined;
	if (pack.max_num < 1 || !pack.item_id.length) {
		engine.platform.console.error(`TRandomDebris ${id} cannot be opened: set item_id and a max_num above 0`);
		return undefined;
	}

	const drawn = new Map<number, number>();
	for (let left = count; left > 0; ) {
		const portion = Math.min(Util_Random.RangeInt(pack.min_num, pack.max_num, true), left);
		const fragment = Util_Random.RangeArray(pack.item_id) as number;
		drawn.set(fragment, (drawn.get(fragment) ?? 0) + portion);
		left -= portion;
	}
	return [...drawn].map(([fragment, total]) => new Item(fragment, total));
}
