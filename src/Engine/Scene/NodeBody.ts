import { Change, changes } from "./Changes";
import type { Node } from "./Node";

/** Keeps a node's size in step with what it shows: a label with a new text measures it when the size is read. */
export interface SizeKeeper {
	keepSize(): void;
}

/** Where a node is and how it is tinted. Everything is measured from the parent's anchor point, x to the right, y up. */
export abstract class NodeBody {
	/** What the drawing side has not seen yet; see `Changes`. */
	changed = 0;
	sizeKeeper: SizeKeeper | null = null;

	private ownX = 0;
	private ownY = 0;
	private ownScaleX = 1;
	private ownScaleY = 1;
	private ownAngle = 0;
	private ownAnchorX = 0.5;
	private ownAnchorY = 0.5;
	private ownWidth = 0;
	private ownHeight = 0;
	private ownColor = 0xffffff;
	private ownOpacity = 255;

	get x(): number {
		return this.ownX;
	}

	set x(value: number) {
		if (value === this.ownX) return;
		this.ownX = value;
		this.mark(Change.Place);
	}

	get y(): number {
		return this.ownY;
	}

	set y(value: number) {
		if (value === this.ownY) return;
		this.ownY = value;
		this.mark(Change.Place);
	}

	setPosition(x: number, y: number): void {
		if (x === this.ownX && y === this.ownY) return;
		this.ownX = x;
		this.ownY = y;
		this.mark(Change.Place);
	}

	/** Negative mirrors. */
	get scaleX(): number {
		return this.ownScaleX;
	}

	set scaleX(value: number) {
		this.setScale(value, this.ownScaleY);
	}

	get scaleY(): number {
		return this.ownScaleY;
	}

	set scaleY(value: number) {
		this.setScale(this.ownScaleX, value);
	}

	setScale(x: number, y = x): void {
		if (x === this.ownScaleX && y === this.ownScaleY) return;

		this.ownScaleX = x;
		this.ownScaleY = y;
		this.mark(Change.Place);
		this.scaleChanged();
	}

	/** Degrees, counter-clockwise. */
	get angle(): number {
		return this.ownAngle;
	}

	set angle(value: number) {
		if (value === this.ownAngle) return;
		this.ownAngle = value;
		this.mark(Change.Place);
	}

	/** The point of the node's own box that lies on its position: 0, 0 is the lower left corner, 1, 1 the upper right. */
	get anchorX(): number {
		return this.ownAnchorX;
	}

	set anchorX(value: number) {
		this.setAnchor(value, this.ownAnchorY);
	}

	get anchorY(): number {
		return this.ownAnchorY;
	}

	set anchorY(value: number) {
		this.setAnchor(this.ownAnchorX, value);
	}

	setAnchor(x: number, y = x): void {
		if (x === this.ownAnchorX && y === this.ownAnchorY) return;

		this.ownAnchorX = x;
		this.ownAnchorY = y;
		this.mark(Change.Box);
	}

	/** Unscaled. */
	get width(): number {
		this.sizeKeeper?.keepSize();
		return this.ownWidth;
	}

	set width(value: number) {
		this.setSize(value, this.ownHeight);
	}

	get height(): number {
		this.sizeKeeper?.keepSize();
		return this.ownHeight;
	}

	set height(value: number) {
		this.setSize(this.ownWidth, value);
	}

	setSize(width: number, height: number): void {
		if (width === this.ownWidth && height === this.ownHeight) return;

		this.ownWidth = width;
		this.ownHeight = height;
		this.mark(Change.Box);
	}

	/** 0xrrggbb; tints this node alone. */
	get color(): number {
		return this.ownColor;
	}

	set color(value: number) {
		if (value === this.ownColor) return;
		this.ownColor = value;
		this.mark(Change.Tint);
	}

	/** 0 to 255; multiplies down the tree. A node at 0 still takes touches. */
	get opacity(): number {
		return this.ownOpacity;
	}

	set opacity(value: number) {
		const opacity = Math.max(0, Math.min(255, value));
		if (opacity === this.ownOpacity) return;
		this.ownOpacity = opacity;
		this.mark(Change.Tint);
	}

	/** Tells the drawing side; components call it with `Content` when they show something else. */
	mark(change: Change): void {
		if (this.changed === 0) changes.list?.push(this as unknown as Node);
		this.changed |= change;
	}

	protected abstract scaleChanged(): void;
}
