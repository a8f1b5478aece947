import { stored } from "../Prefab/stored";
import { Component } from "../Scene/Component";
import type { Node } from "../Scene/Node";
import { localBox } from "../Scene/Space";

export enum LayoutKind {
	horizontal,
	vertical,
	/** Rows from top to bottom. Each row is filled from left to right. */
	grid,
}

/** Arranges the active children of its node in a row, a column or a grid. */
export class Layout extends Component {
	@stored kind = LayoutKind.horizontal;
	@stored paddingLeft = 0;
	@stored paddingRight = 0;
	@stored paddingTop = 0;
	@stored paddingBottom = 0;
	@stored spacingX = 0;
	@stored spacingY = 0;
	/** Number of children in each row of a grid. 0 puts as many children into a row as fit. */
	@stored columns = 0;
	/** True if the node takes the size that its children need: the width of a row, or the height of a column or grid. */
	@stored resizes = false;

	/** Values that the last call of `checkForChanges` has compared. */
	private readonly lastValues: number[] = [];
	/** Number of values that the current call of `checkForChanges` has compared so far. */
	private comparedCount = 0;
	private hasChanged = false;

	override onEnable(): void {
		if (this.checkForChanges()) this.layoutNow();
	}

	/**
	 * Makes the next `onEnable` arrange the children again, because other code may move them in the meantime. Does
	 * nothing if the whole node is deactivated.
	 */
	override onDisable(): void {
		if (this.node.isLive) this.lastValues.length = 0;
	}

	override arrange(): void {
		if (!this.checkForChanges()) return;

		this.layoutNow();
		const outer = this.node.parent?.getComponent(Layout);
		if (outer?.isRunning) outer.arrange(); // The outer layout may have already run in this frame.
	}

	layoutNow(): void {
		const children = this.node.children.filter((child) => child.active);
		if (this.kind === LayoutKind.horizontal) this.arrangeRow(children);
		else if (this.kind === LayoutKind.vertical) this.arrangeColumn(children);
		else this.arrangeGrid(children);
		this.checkForChanges();
	}

	private arrangeRow(children: Node[]): void {
		if (this.resizes) this.node.width = this.paddingLeft + this.paddingRight + total(children, "width", this.spacingX);

		let x = localBox(this.node).x + this.paddingLeft;
		for (const child of children) {
			child.x = x + child.width * child.anchorX;
			x += child.width + this.spacingX;
		}
	}

	private arrangeColumn(children: Node[]): void {
		if (this.resizes)
			this.node.height = this.paddingTop + this.paddingBottom + total(children, "height", this.spacingY);

		let y = this.top - this.paddingTop;
		for (const child of children) {
			child.y = y - child.height * (1 - child.anchorY);
			y -= child.height + this.spacingY;
		}
	}

	/** Arranges the children in a grid. Each cell is large enough for the largest child. */
	private arrangeGrid(children: Node[]): void {
		const width = Math.max(0, ...children.map((child) => child.width));
		const height = Math.max(0, ...children.map((child) => child.height));
		const room = this.node.width - this.paddingLeft - this.paddingRight;
		const columns = this.columns || Math.max(1, Math.floor((room + this.spacingX) / (width + this.spacingX || 1)));
		const rows = Math.ceil(children.length / columns);
		if (this.resizes) {
			this.node.height = this.paddingTop + this.paddingBottom + rows * height + Math.max(0, rows - 1) * this.spacingY;
		}

		const left = localBox(this.node).x + this.paddingLeft;
		const top = this.top - this.paddingTop;
		for (const [index, child] of children.entries()) {
			const column = index % columns;
			const row = Math.floor(index / columns);
			child.x = left + column * (width + this.spacingX) + width * child.anchorX;
			child.y = top - row * (height + this.spacingY) - height * (1 - child.anchorY);
		}
	}

	private get top(): number {
		const { y, height } = localBox(this.node);
		return y + height;
	}

	/**
	 * Returns whether one of the compared sizes and settings, or the list of active children, has changed since the last
	 * call.
	 */
	private checkForChanges(): boolean {
		const { node } = this;
		this.comparedCount = 0;
		this.hasChanged = false;
		this.compare(this.kind, this.columns);
		this.compare(this.paddingLeft, this.paddingRight);
		this.compare(this.paddingTop, this.paddingBottom);
		this.compare(this.spacingX, this.spacingY);
		this.compare(node.width, node.height);
		for (const child of node.children) {
			if (!child.active) continue;
			this.compare(child.uuid, child.width);
			this.compare(child.height, 0);
		}
		if (this.lastValues.length !== this.comparedCount) this.hasChanged = true;
		this.lastValues.length = this.comparedCount;
		return this.hasChanged;
	}

	private compare(one: number, other: number): void {
		const { lastValues, comparedCount } = this;
		if (lastValues[comparedCount] !== one || lastValues[comparedCount + 1] !== other) {
			lastValues[comparedCount] = one;
			lastValues[comparedCount + 1] = other;
			this.hasChanged = true;
		}
		this.comparedCount = comparedCount + 2;
	}
}

function total(children: Node[], side: "width" | "height", spacing: number): number {
	return children.reduce((sum, child) => sum + child[side], 0) + Math.max(0, children.length - 1) * spacing;
}
