import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";
import { ScrollLoopItem } from "./ScrollLoopItem";

/** Number of nodes to create at once. More nodes follow in later frames, so that the game does not stutter. */
const NODES_PER_FRAME = 20;

/** Creates the items of a list when the list needs them, and keeps unused items for later. */
export class ScrollItemPool {
	private readonly mPoolItemList: ScrollLoopItem[] = [];

	/**
	 * `AllowItems` creates up to `NODES_PER_FRAME` nodes immediately, and the others in later frames. `onCreated` is
	 * called in each of these later frames.
	 */
	constructor(
		private readonly mOriginItem: Node,
		private readonly onCreated: () => void,
	) {
		mOriginItem.active = false;
		mOriginItem.detach();
	}

	/** Template node. The node of each item is a copy of the template. */
	get OriginItem(): Node {
		return this.mOriginItem;
	}

	AllowItems(count: number): ScrollLoopItem[] {
		if (count <= 0) return [];

		const items = this.mPoolItemList.splice(-count);
		const added = Array.from({ length: count - items.length }, () => new ScrollLoopItem());
		this.AsyncCreateItemNode(added);
		return [...items, ...added];
	}

	RecycleItems(items: readonly ScrollLoopItem[]): void {
		this.mPoolItemList.push(...items);
	}

	Destroy(): void {
		for (const item of this.mPoolItemList) item.Destroy();
		this.mOriginItem.destroy();
	}

	private async AsyncCreateItemNode(items: readonly ScrollLoopItem[]): Promise<void> {
		for (let made = 0; made < items.length; made += NODES_PER_FRAME) {
			if (made > 0) await engine.waits.nextFrame();
			if (!this.mOriginItem.isValid) return;

			for (const item of items.slice(made, made + NODES_PER_FRAME)) item.CreateNode(this.mOriginItem);
			if (made > 0) this.onCreated();
		}
	}
}
