import { type Box, boxContains, type Point } from "@/Engine/Scene/Geometry";
import { Util_GraphicsCalculate } from "@/Utils/Util_GraphicsCalculate";
import type { IDropItem } from "../IDragDrop";

/** Stores the active drop targets and finds the target under a finger. */
export class DropControl {
	private static readonly sInstance = new DropControl();

	/** All drop targets by the id of their node, in the order in which they were added. */
	private readonly mDropItemDic = new Map<number, IDropItem>();

	static get Instance(): DropControl {
		return DropControl.sInstance;
	}

	get DropItemControlDic(): ReadonlyMap<number, IDropItem> {
		return this.mDropItemDic;
	}

	AddDropItem(item: IDropItem | null): void {
		if (item) this.mDropItemDic.set(item.Com.node.uuid, item);
	}

	RemoveDropItem(item: IDropItem | null): void {
		if (item) this.mDropItemDic.delete(item.Com.node.uuid);
	}

	/**
	 * Returns the drop target at a point in world coordinates, or null. If targets overlap, the lowest `Priority` wins.
	 * Priorities must not be negative.
	 */
	CheckDrop(worldPos: Readonly<Point>): IDropItem | null {
		let best: IDropItem | null = null;
		for (const item of this.mDropItemDic.values()) {
			if (best && item.Priority >= best.Priority) continue;
			if (!boxContains(this.GetWorldRect(item), worldPos)) continue;

			best = item;
			if (best.Priority === 0) break;
		}
		return best;
	}

	/** Returns the rectangle of the target's node in world coordinates. Ignores scale and rotation. */
	GetWorldRect({ Com }: IDropItem): Box {
		return Util_GraphicsCalculate.GetWorldRect(Com.node);
	}
}
