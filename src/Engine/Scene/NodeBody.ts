import { Change, changes } from "./Changes";
import type { Node } from "./Node";

/** Component that decides the size of its node, such as a label. `updateSize` is called before the size is read. */
export interface SizeOwner {
	updateSize(): void;
}

/**
 * Position, size and colour of a node. Positions are measured from the parent's anchor point. The x axis points to the
 * right and the y axis up.
 */
export abstract class NodeBody {
	/** Changes that the renderer has not drawn yet, as a combination of `Change` flags. */
	changed = 0;
	sizeOwner: SizeOwner | null = null;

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

	/** Horizontal scale. A negative value mirrors the node. */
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

	/** Rotation in degrees, counter-clockwise. */
	get angle(): number {
		return this.ownAngle;
	}

	set angle(value: number) {
		if (value === this.ownAngle) return;
		this.ownAngle = value;
		this.mark(Change.Place);
	}

	/**
	 * Horizontal position of the anchor point, from 0 (left edge of the node) to 1 (right edge). The anchor point is the
	 * point of the node that is placed at (`x`, `y`).
	 */
	get anchorX(): number {
		return this.ownAnchorX;
	}

	set anchorX(value: number) {
		this.setAnchor(value, this.ownAnchorY);
	}

	/** Vertical position of the anchor point: 0 is the lower edge of the node's box, 1 the upper edge. */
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

	/** Width in design units, before scaling. */
	get width(): number {
		this.sizeOwner?.updateSize();
		return this.ownWidth;
	}

	set width(value: number) {
		this.setSize(value, this.ownHeight);
	}

	get height(): number {
		this.sizeOwner?.updateSize();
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

	/** Colour as 0xrrggbb. Does not affect the children. */
	get color(): number {
		return this.ownColor;
	}

	set color(value: number) {
		if (value === this.ownColor) return;
		this.ownColor = value;
		this.mark(Change.Tint);
	}

	/** Opacity from 0 (invisible) to 255. Also applies to the descendants. An invisible node still gets touches. */
	get opacity(): number {
		return this.ownOpacity;
	}

	set opacity(value: number) {
		const opacity = Math.max(0, Math.min(255, value));
		if (opacity === this.ownOpacity) return;
		this.ownOpacity = opacity;
		this.mark(Change.Tint);
	}

	/**
	 * Tells the renderer that the node has changed. Components call this with `Change.Content` when they must be painted
	 * again.
	 */
	mark(change: Change): void {
		if (this.changed === 0) changes.list?.push(this as unknown as Node);
		this.changed |= change;
	}

	protected abstract scaleChanged(): void;
}
