import { engine } from "@/Engine/Running";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import type { NodeEvent } from "@/Engine/Scene/NodeEvent";
import { toLocal } from "@/Engine/Scene/Space";
import type { IDragItem } from "../IDragDrop";
import { DropControl } from "./DropControl";

const NOBODY = -1;

/** Moves what is dragged, one thing at a time, and brings it to the place where it is dropped or back to where it was. */
export class DragControl {
	private static readonly sInstance = new DragControl();

	/** By their node's id. */
	private readonly mDragItemDic = new Map<number, IDragItem>();
	private mHasDragMove = false;
	/** While something is dragged: what, by which finger, and where it was. */
	private mDragItem: IDragItem | null = null;
	private mTouchId = NOBODY;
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

	/** What is being dragged goes back first, unless its node is on its way out of the scene. */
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

	/** The touched node's own, or that of the nearest node around it. */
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

	/** Other fingers have nothing to do with it. */
	private draggedBy({ id }: NodeEvent): IDragItem | null {
		return this.mHasDragMove && id === this.mTouchId ? this.mDragItem : null;
	}

	private endDrag(): void {
		this.mHasDragMove = false;
		this.mDragItem = null;
		this.mTouchId = NOBODY;
	}

	private putBack(node: Node): void {
		const { x, y } = this.mOriginDragPosition as Point;
		node.setParent(this.mOriginDragParent);
		node.setPosition(x, y);
	}
}

/** Its anchor point comes to lie under the finger. */
function place(node: Node, parent: Node, worldPos: Readonly<Point>): void {
	const { x, y } = toLocal(parent, worldPos);
	node.setParent(parent);
	node.setPosition(x, y);
}
