import { Component } from "@/Engine/Scene/Component";
import type { NodeEvent } from "@/Engine/Scene/NodeEvent";
import { DragControl } from "./Control/DragControl";
import type { IDragItem, IDropItem } from "./IDragDrop";

/** Returns whether the drag may begin, or whether the item may follow a movement of the finger. */
export type DragCallback = (item: Drag, event: NodeEvent) => boolean;
/** Returns whether the item may be dropped on the target. */
export type BeforeDragEndCallback = (item: Drag, target: IDropItem, event: NodeEvent) => boolean;
export type AfterDragEndCallback = (item: Drag, target: IDropItem, event: NodeEvent) => void;

/** Lets the player drag the component's node. Each `Register` method replaces the previous callback. */
export class Drag extends Component implements IDragItem {
	private mDragStartCb: DragCallback | null = null;
	private mDragMoveCb: DragCallback | null = null;
	private mBeforeDragEndCb: BeforeDragEndCallback | null = null;
	private mAfterDragEndCb: AfterDragEndCallback | null = null;

	get Com(): Component {
		return this;
	}

	override onEnable(): void {
		DragControl.Instance.AddDragItem(this);
	}

	override onDisable(): void {
		DragControl.Instance.RemoveDragItem(this);
	}

	OnDragStart(event: NodeEvent): boolean {
		return this.mDragStartCb?.(this, event) ?? true;
	}

	OnDragMove(event: NodeEvent): boolean {
		return this.mDragMoveCb?.(this, event) ?? true;
	}

	OnBeforeDragEnd(target: IDropItem, event: NodeEvent): boolean {
		return this.mBeforeDragEndCb?.(this, target, event) ?? true;
	}

	OnAfterDragEnd(target: IDropItem, event: NodeEvent): void {
		this.mAfterDragEndCb?.(this, target, event);
	}

	RegisterDragStartEvent(callback: DragCallback | null): void {
		this.mDragStartCb = callback;
	}

	RegisterDragMoveEvent(callback: DragCallback | null): void {
		this.mDragMoveCb = callback;
	}

	RegisterBeforeDragEndEvent(callback: BeforeDragEndCallback | null): void {
		this.mBeforeDragEndCb = callback;
	}

	RegisterAfterDragEndEvent(callback: AfterDragEndCallback | null): void {
		this.mAfterDragEndCb = callback;
	}
}
