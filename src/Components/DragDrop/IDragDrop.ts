import type { Component } from "@/Engine/Scene/Component";
import type { NodeEvent } from "@/Engine/Scene/NodeEvent";

/** What can be dragged. */
export interface IDragItem {
	/** Its node is dragged. */
	readonly Com: Component;
	/** False: it stays where it is. */
	OnDragStart(event: NodeEvent): boolean;
	/** False: it does not follow this move. */
	OnDragMove(event: NodeEvent): boolean;
	/** False: it does not want to be dropped there, and goes back. */
	OnBeforeDragEnd(target: IDropItem, event: NodeEvent): boolean;
	OnAfterDragEnd(target: IDropItem, event: NodeEvent): void;
}

/** Where something can be dropped. */
export interface IDropItem {
	/** Its node receives what is dropped. */
	readonly Com: Component;
	/** Where targets overlap the lowest one is taken. */
	readonly Priority: number;
	/** False: it is not taken, and goes back. */
	OnBeforeDrop(item: IDragItem, event: NodeEvent): boolean;
	OnAfterDrop(item: IDragItem, event: NodeEvent): void;
}
