/*
 * Offers the node as a drop target while the component is enabled. On release, `DragControl` asks
 * `OnBeforeDrop`, and only after a true result moves the item's node into this node and calls
 * `OnAfterDrop`.
 */
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { NodeEvent } from "@/Engine/Scene/NodeEvent";
import { DropControl } from "./Control/DropControl";
import type { IDragItem, IDropItem } from "./IDragDrop";

/** Returns whether the target accepts the item. */
export type BeforeDropCallback = (item: IDragItem, event: NodeEvent) => boolean;
export type DropCallback = (item: IDragItem, event: NodeEvent) => void;

/** Lets the player drop dragged items on the component's node. */
export class Drop extends Component implements IDropItem {
	/**
	 * Where targets overlap, the lower value wins, and between equal values the target enabled
	 * first. Switching a target off and on puts it last in that order.
	 */
	@stored mPriority = 0;
	private mBeforeDropCb: BeforeDropCallback | null = null;
	private mAfterDropCb: DropCallback | null = null;

	get Com(): Component {
		return this;
	}

	get Priority(): number {
		return this.mPriority;
	}

	set Priority(value: number) {
		this.mPriority = value;
	}

	override onEnable(): void {
		DropControl.Instance.AddDropItem(this);
	}

	override onDisable(): void {
		DropControl.Instance.RemoveDropItem(this);
	}

	OnBeforeDrop(item: IDragItem, event: NodeEvent): boolean {
		// Without a callback the target accepts the item. A false from the callback still refuses,
		// because `??` replaces only null and undefined.
		return this.mBeforeDropCb?.(item, event) ?? true;
	}

	OnAfterDrop(item: IDragItem, event: NodeEvent): void {
		this.mAfterDropCb?.(item, event);
	}

	RegisterBeforeDropEvent(callback: BeforeDropCallback | null): void {
		this.mBeforeDropCb = callback;
	}

	RegisterDropEvent(callback: DropCallback | null): void {
		this.mAfterDropCb = callback;
	}
}
