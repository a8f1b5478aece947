import type { Component } from "@/Engine/Scene/Component";
import type { NodeEvent } from "@/Engine/Scene/NodeEvent";

/** Item that the player can drag. */
export interface IDragItem {
	/** Component whose node is dragged. */
	readonly Com: Component;
	/** Returns false if the item must stay where it is. */
	OnDragStart(event: NodeEvent): boolean;
	/** Returns false if the item must not follow this movement of the finger. */
	OnDragMove(event: NodeEvent): boolean;
	/** Returns false if the item must not be dropped on the target. The item then goes back to its old place. */
	OnBeforeDragEnd(target: IDropItem, event: NodeEvent): boolean;
	OnAfterDragEnd(target: IDropItem, event: NodeEvent): void;
}

/** Target on which the player can drop items. */
export interface IDropItem {
	/** Component whose node receives the dropped items. */
	readonly Com: Component;
	/** Rank of the target. Where several targets overlap, the target with the lowest number gets the item. */
	readonly Priority: number;
	/** Returns false if the target does not accept the item. The item then goes back to its old place. */
	OnBeforeDrop(item: IDragItem, event: NodeEvent): boolean;
	OnAfterDrop(item: IDragItem, event: NodeEvent): void;
}
