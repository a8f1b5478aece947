import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";
import { ScrollLoopItem } from "./ScrollLoopItem";

/** So many nodes can be made in a frame without a jerk. */
const BATCH = 20;

/** Makes a list's items when they are first needed and keeps those that are over. */
export class ScrollItemPool {
	private readonly mPoolItemList: ScrollLoopItem[] = [];

	/** `onCreated` is told when items have got their nodes in a later frame. */
	constructor(
		private readonly mOriginItem: Node,
		private readonly onCreated: () => void,
	) {
		mOriginItem.active = false;
		mOriginItem.detach();
	}

	/** What all items are copies of. */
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
		for (let made = 0; made < items.length; made += BATCH) {
			if (made > 0) await engine.waits.nextFrame();
			if (!this.mOriginItem.isValid) return;

			for (const item of items.slice(made, made + BATCH)) item.CreateNode(this.mOriginItem);
			if (made > 0) this.onCreated();
		}
	}
}
