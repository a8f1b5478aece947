import { type Box, boxContains, type Point } from "@/Engine/Scene/Geometry";
import { Util_GraphicsCalculate } from "@/Utils/Util_GraphicsCalculate";
import type { IDropItem } from "../IDragDrop";

/** Knows all places where something can be dropped. */
export class DropControl {
	private static readonly sInstance = new DropControl();

	/** By their node's id, in the order in which they came. */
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

	/** The lowest priority wins, then who came first; nobody who came later takes anything from a 0. */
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

	/** Unscaled and upright. */
	GetWorldRect({ Com }: IDropItem): Box {
		return Util_GraphicsCalculate.GetWorldRect(Com.node);
	}
}
