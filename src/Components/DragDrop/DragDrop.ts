import { stored } from "@/Engine/Prefab/stored";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import type { NodeEvent } from "@/Engine/Scene/NodeEvent";
import { type AfterDragEndCallback, type BeforeDragEndCallback, Drag, type DragCallback } from "./Drag";
import { Drop } from "./Drop";
import type { IDragItem, IDropItem } from "./IDragDrop";

/** A slot with an item of its own. Dropped on another slot, the item changes places with the one there. */
export class DragDrop extends Drop {
	/** What the slot holds to begin with. */
	@stored dragItem: Node | null = null;
	private mCurDragItem: DragDropItem | null = null;

	/** Empty only when the slot began without one. */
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

	// ---- for the item that the slot holds now; they go with it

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

/** What a slot holds. The two know each other, so they stand in one file. */
export class DragDropItem extends Drag {
	/** Where it lies, whichever slot holds it. */
	private mOriginPos: Point | null = null;
	private mDropParent: DragDrop | null = null;

	get DropParent(): DragDrop | null {
		return this.mDropParent;
	}

	/** Moves it into the slot. */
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

	/** Its slot may load first. */
	private rememberPlace(): Point {
		this.mOriginPos ??= { x: this.node.x, y: this.node.y };
		return this.mOriginPos;
	}
}
