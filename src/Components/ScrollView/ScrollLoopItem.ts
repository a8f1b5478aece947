import { clone } from "@/Engine/Prefab/clone";
import type { Component, ComponentClass } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";

/** Item of a scrolling list. Shows different entries while the player scrolls. */
export class ScrollLoopItem {
	private mNode: Node | null = null;
	private mNodeName = "";
	private mCom: Component | null = null;
	private mParent: Node | null = null;
	private mDataIndex = -1;
	private mPos: Point = { x: 0, y: 0 };
	private mDirty = false;
	private mIndex = 0;

	get Node(): Node | null {
		return this.mNode;
	}

	/** Component that the list passes to its callback. Can be null, because some callbacks get the node instead. */
	get Com(): Component | null {
		return this.mCom;
	}

	get DataIndex(): number {
		return this.mDataIndex;
	}

	/** Index among the items that the list uses now. */
	get Index(): number {
		return this.mIndex;
	}

	CreateNode(template: Node): void {
		if (this.mNode) return;

		this.mNode = clone(template);
		this.mNodeName = template.name;
		this.SetIndex(this.mIndex);
		this.SetParent(this.mParent);
	}

	SetIndex(index: number): void {
		this.mIndex = index;
		if (this.mNode) this.mNode.name = `${this.mNodeName}_${index}`;
	}

	SetParent(parent: Node | null): void {
		this.mParent = parent;
		if (!this.mNode) return;

		this.mNode.active = parent !== null;
		this.mNode.setParent(parent);
	}

	SetGridInfo(dataIndex: number, pos: Point): void {
		this.mDataIndex = dataIndex;
		this.mPos = pos;
		this.mDirty = true;
	}

	/**
	 * Applies the last call of `SetGridInfo`: moves the node and calls `update`. Does nothing while the item has no node.
	 */
	DoDirty(type: ComponentClass | null, update: (item: ScrollLoopItem) => void): void {
		if (!this.mDirty || !this.mNode) return;

		if (type && !(this.mCom instanceof type)) this.mCom = this.mNode.getComponent(type);
		this.mDirty = false;
		this.mNode.setPosition(this.mPos.x, this.mPos.y);
		update(this);
	}

	Destroy(): void {
		this.mNode?.destroy();
	}
}
