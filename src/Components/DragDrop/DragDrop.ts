import { stored } from "@/Engine/Prefab/stored";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import type { NodeEvent } from "@/Engine/Scene/NodeEvent";
import { type AfterDragEndCallback, type BeforeDragEndCallback, Drag, type DragCallback } from "./Drag";
import { Drop } from "./Drop";
import type { IDragItem, IDropItem } from "./IDragDrop";

/** Slot that can hold an item. If the player drops the item on another slot, the two slots exchange their items. */
export class DragDrop extends Drop {
	/** Node of the item that the slot holds at the beginning. */
	@stored dragItem: Node | null = null;
	private mCurDragItem: DragDropItem | null = null;

	/** Item that the slot holds now. Null if the slot is empty. */
	get DragChild(): DragDropItem | null {
		return this.mCurDragItem;
	}

	set DragChild(item: DragDropItem | null) {
		this.mCurDragItem = item;
	}

	override onLoad(): void {
		const { dragItem } = this;
		if (dragItem) (dragItem.getComponent(DragDropItem) ?? dragItem.addComponent(DragDropItem)).DropParent = this;
	}

	override OnBeforeDrop(item: IDragItem, event: NodeEvent): boolean {
		return item instanceof DragDropItem && super.OnBeforeDrop(item, event);
	}

	override OnAfterDrop(item: IDragItem, event: NodeEvent): void {
		const from = (item as DragDropItem).DropParent;
		if (this.mCurDragItem) this.mCurDragItem.DropParent = from;
		else if (from) from.DragChild = null;
		super.OnAfterDrop(item, event);
	}

	// ---- callbacks of the item in the slot (they move with the item to another slot)

	RegisterDragStartEvent(callback: DragCallback | null): void {
		this.mCurDragItem?.RegisterDragStartEvent(callback);
	}

	RegisterDragMoveEvent(callback: DragCallback | null): void {
		this.mCurDragItem?.RegisterDragMoveEvent(callback);
	}

	RegisterBeforeDragEndEvent(callback: BeforeDragEndCallback | null): void {
		this.mCurDragItem?.RegisterBeforeDragEndEvent(callback);
	}

	RegisterAfterDragEndEvent(callback: AfterDragEndCallback | null): void {
		this.mCurDragItem?.RegisterAfterDragEndEvent(callback);
	}
}

/**
 * Item that the player can drag from slot to slot. In the same file as `DragDrop`, because the two classes use each
 * other.
 */
export class DragDropItem extends Drag {
	/** Position of the item inside its slot. The same in every slot. */
	private mOriginPos: Point | null = null;
	private mDropParent: DragDrop | null = null;

	get DropParent(): DragDrop | null {
		return this.mDropParent;
	}

	/** Moves the item into the slot. If `slot` is null, the item's node stays where it is. */
	set DropParent(slot: DragDrop | null) {
		this.mDropParent = slot;
		if (!slot) return;

		slot.DragChild = this;
		const { x, y } = this.rememberPlace();
		this.node.setParent(slot.node);
		this.node.setPosition(x, y);
	}

	override onLoad(): void {
		this.rememberPlace();
	}

	override OnBeforeDragEnd(target: IDropItem, event: NodeEvent): boolean {
		return target instanceof DragDrop && super.OnBeforeDragEnd(target, event);
	}

	override OnAfterDragEnd(target: IDropItem, event: NodeEvent): void {
		this.DropParent = target as DragDrop;
		super.OnAfterDragEnd(target, event);
	}

	/** Returns the item's position inside its slot. Only the first call reads the position from the node. */
	private rememberPlace(): Point {
		this.mOriginPos ??= { x: this.node.x, y: this.node.y };
		return this.mOriginPos;
	}
}
