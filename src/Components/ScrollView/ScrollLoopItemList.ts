import type { Node } from "@/Engine/Scene/Node";
import type { ScrollItemPool } from "./ScrollItemPool";
import type { ScrollLoopItem } from "./ScrollLoopItem";

/** The items in use, by their index. */
export class ScrollLoopItemList {
	private readonly mLoopItemList: ScrollLoopItem[] = [];

	constructor(private readonly mActiveItemParent: Node) {}

	get Length(): number {
		return this.mLoopItemList.length;
	}

	get Items(): readonly ScrollLoopItem[] {
		return this.mLoopItemList;
	}

	/** Takes what is missing from the pool, or gives back what is over. */
	SetLength(length: number, pool: ScrollItemPool): void {
		for (const item of pool.AllowItems(length - this.Length)) {
			item.SetIndex(this.Length);
			item.SetParent(this.mActiveItemParent);
			this.mLoopItemList.push(item);
		}
		const over = this.mLoopItemList.splice(length);
		for (const item of over) item.SetParent(null);
		pool.RecycleItems(over);
	}
}
