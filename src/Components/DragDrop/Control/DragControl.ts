import { engine } from "@/Engine/Running";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import type { NodeEvent } from "@/Engine/Scene/NodeEvent";
import { toLocal } from "@/Engine/Scene/Space";
import type { IDragItem } from "../IDragDrop";
import { DropControl } from "./DropControl";

const NO_TOUCH = -1;

/** Moves the item that the player drags, and drops the item on a target. Only one item can be dragged at a time. */
export class DragControl {
	private static readonly sInstance = new DragControl();

	/** All items that can be dragged, by the id of their node. */
	private readonly mDragItemDic = new Map<number, IDragItem>();
	private mHasDragMove = false;
	/** Item that the player is dragging now. */
	private mDragItem: IDragItem | null = null;
	private mTouchId = NO_TOUCH;
	private mOriginDragParent: Node | null = null;
	private mOriginDragPosition: Point | null = null;

	static get Instance(): DragControl {
		return DragControl.sInstance;
	}

	get DragItemControlDic(): ReadonlyMap<number, IDragItem> {
		return this.mDragItemDic;
	}

	AddDragItem(item: IDragItem | null): void {
		if (!item) return;

		const { node } = item.Com;
		node.on("touch-start", this.ClickStartHandler, this);
		node.on("touch-move", this.ClickMoveHandler, this);
		node.on("touch-end", this.ClickEndHandler, this);
		node.on("touch-cancel", this.ClickCancelHandler, this);
		this.mDragItemDic.set(node.uuid, item);
	}

	/** Removes an item. If the player is dragging the item, the drag ends. */
	RemoveDragItem(item: IDragItem | null): void {
		if (!item) return;

		const { node } = item.Com;
		if (item === this.mDragItem) {
			if (node.isLive || !node.active) this.putBack(node);
			this.endDrag();
		}
		node.targetOff(this);
		this.mDragItemDic.delete(node.uuid);
	}

	/** Returns the draggable item to which the touched node belongs, or null. */
	GetDragItemByEvent({ target }: NodeEvent): IDragItem | null {
		for (let node = target; node; node = node.parent) {
			const item = this.mDragItemDic.get(node.uuid);
			if (item) return item;
		}
		return null;
	}

	ClickStartHandler(event: NodeEvent): void {
		if (this.mHasDragMove) return;

		const item = this.GetDragItemByEvent(event);
		if (!item?.OnDragStart(event)) return;

		const { node } = item.Com;
		this.mHasDragMove = true;
		this.mDragItem = item;
		this.mTouchId = event.id;
		this.mOriginDragParent = node.parent;
		this.mOriginDragPosition = { x: node.x, y: node.y };
		place(node, engine.scene.canvas, event.location);
	}

	ClickMoveHandler(event: NodeEvent): void {
		const item = this.draggedBy(event);
		if (item?.OnDragMove(event)) place(item.Com.node, engine.scene.canvas, event.location);
	}

	ClickEndHandler(event: NodeEvent): void {
		const item = this.draggedBy(event);
		if (!item) return;

		this.endDrag();
		const { node } = item.Com;
		const target = DropControl.Instance.CheckDrop(event.location);
		if (target && item.OnBeforeDragEnd(target, event) && target.OnBeforeDrop(item, event)) {
			place(node, target.Com.node, event.location);
			target.OnAfterDrop(item, event);
			item.OnAfterDragEnd(target, event);
		} else {
			this.putBack(node);
		}
	}

	ClickCancelHandler(event: NodeEvent): void {
		const item = this.draggedBy(event);
		if (!item) return;

		this.endDrag();
		this.putBack(item.Com.node);
	}

	/** Returns the item that the event's finger is dragging, or null. */
	private draggedBy({ id }: NodeEvent): IDragItem | null {
		return this.mHasDragMove && id === this.mTouchId ? this.mDragItem : null;
	}

	private endDrag(): void {
		this.mHasDragMove = false;
		this.mDragItem = null;
		this.mTouchId = NO_TOUCH;
	}

	private putBack(node: Node): void {
		const { x, y } = this.mOriginDragPosition as Point;
		node.setParent(this.mOriginDragParent);
		node.setPosition(x, y);
	}
}

/** Moves the node to a new parent. `worldPos` is the node's new position in world coordinates. */
function place(node: Node, parent: Node, worldPos: Readonly<Point>): void {
	const { x, y } = toLocal(parent, worldPos);
	node.setParent(parent);
	node.setPosition(x, y);
}
