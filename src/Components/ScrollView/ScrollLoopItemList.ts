import type { Node } from "@/Engine/Scene/Node";
import type { ScrollItemPool } from "./ScrollItemPool";
import type { ScrollLoopItem } from "./ScrollLoopItem";

/** Items that a list uses now, in the order of their indexes. */
export class ScrollLoopItemList {
	private readonly mLoopItemList: ScrollLoopItem[] = [];

	constructor(private readonly mActiveItemParent: Node) {}

	get Length(): number {
		return this.mLoopItemList.length;
	}

	get Items(): readonly ScrollLoopItem[] {
		return this.mLoopItemList;
	}

	/** Changes the number of items. Takes missing items from the pool and returns surplus items to the pool. */
	SetLength(length: number, pool: ScrollItemPool): void {
		for (const item of pool.AllowItems(length - this.Length)) {
			item.SetIndex(this.Length);
			item.SetParent(this.mActiveItemParent);
			this.mLoopItemList.push(item);
		}
		const surplus = this.mLoopItemList.splice(length);
		for (const item of surplus) item.SetParent(null);
		pool.RecycleItems(surplus);
	}
}
