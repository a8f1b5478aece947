/*
 * Maps a point by its relative place: the height scales linearly, and the share of the rectangle's
 * width becomes the same share of the trapezoid's width at that height. Both shapes must be set
 * first, in either order, because the two conversions read the stored sizes. Until then they log a
 * warning and return an invalid point.
 */
import { engine } from "@/Engine/Running";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Surface } from "@/Engine/Shapes/Surface";
import { BLUE, drawOutline, RED } from "./drawOutline";

const INVALID_POINT = { x: -1, y: -1 };

/** Converts points between a rectangle and a symmetrical trapezoid. Simpler than real perspective, and less exact. */
export class RectTrapezoidal {
	private mRectLeftDownPos: Readonly<Point> = { x: 0, y: 0 };
	private mRectHigh = 0;
	private mRectWidth = 0;
	private mTrapezoidalLeftDownPos: Readonly<Point> = { x: 0, y: 0 };
	private mTrapezoidalHigh = 0;
	private mTrapezoidalTopWidth = 0;
	private mTrapezoidalBottomWidth = 0;
	/** Slope of the trapezoid's left side. */
	private mTrapezoidal_k = 0;

	SetRect(leftDownPos: Readonly<Point>, high: number, width: number): void {
		this.mRectLeftDownPos = leftDownPos;
		this.mRectHigh = high;
		this.mRectWidth = width;
	}

	SetTrapezoidal(leftDownPos: Readonly<Point>, high: number, ...[topWidth, bottomWidth]: [number, number]): void {
		this.mTrapezoidalLeftDownPos = leftDownPos;
		this.mTrapezoidalHigh = high;
		this.mTrapezoidalTopWidth = topWidth;
		this.mTrapezoidalBottomWidth = bottomWidth;
		// With height 50, bottom 300 and top 100, the slope is 100 / 200 = 0.5. Equal widths give
		// an infinite slope, so the offset becomes 0 and the sides stay vertical.
		this.mTrapezoidal_k = (2 * high) / (bottomWidth - topWidth);
	}

	GetTrapezoidalByRectPos(pos: Readonly<Point>): Point {
		if (!this.CheckRect() || !this.CheckTrapezoidal()) return INVALID_POINT;

		const from = this.mRectLeftDownPos;
		const to = this.mTrapezoidalLeftDownPos;
		const y = ((pos.y - from.y) / this.mRectHigh) * this.mTrapezoidalHigh;
		const part = (pos.x - from.x) / this.mRectWidth;
		// Take a rectangle at (10, 10), 200 wide and 100 high, and a trapezoid at (0, 0) with
		// height 50, top 100 and bottom 300. The point (10, 110) has y = 50 and part = 0. The
		// offset is 50 / 0.5 = 100, so the result is (100, 50).
		return { x: to.x + part * this.GetTrapezoidalWidth(y) + this.GetTrapezoidalWidthOffset(y), y: to.y + y };
	}

	GetRectByTrapezoidalPos(pos: Readonly<Point>): Point {
		if (!this.CheckRect() || !this.CheckTrapezoidal()) return INVALID_POINT;

		const from = this.mTrapezoidalLeftDownPos;
		const to = this.mRectLeftDownPos;
		const y = pos.y - from.y;
		// Removes the offset before dividing, which reverses the other conversion. With the same
		// shapes, (200, 50) gives (200 - 0 - 100) / 100 = 1, the right edge.
		const part = (pos.x - from.x - this.GetTrapezoidalWidthOffset(y)) / this.GetTrapezoidalWidth(y);
		return { x: to.x + part * this.mRectWidth, y: to.y + (y / this.mTrapezoidalHigh) * this.mRectHigh };
	}

	CheckRect(): boolean {
		const { x, y } = this.mRectLeftDownPos;
		// One value other than 0 is enough to count as set.
		const isSet = [x, y, this.mRectHigh, this.mRectWidth].some((value) => value !== 0);
		if (!isSet) engine.platform.console.warn("未传入矩形");
		return isSet;
	}

	CheckTrapezoidal(): boolean {
		const { x, y } = this.mTrapezoidalLeftDownPos;
		const sizes = [this.mTrapezoidalHigh, this.mTrapezoidalTopWidth, this.mTrapezoidalBottomWidth];
		const isSet = [x, y, ...sizes].some((value) => value !== 0);
		if (!isSet) engine.platform.console.warn("未传入梯形");
		return isSet;
	}

	GetTrapezoidalWidth(high: number): number {
		return this.mTrapezoidalBottomWidth - 2 * this.GetTrapezoidalWidthOffset(high);
	}

	/** Returns how much narrower the trapezoid is on each side at this height than at the bottom. */
	GetTrapezoidalWidthOffset(high: number): number {
		return high / this.mTrapezoidal_k;
	}

	Draw(graphics: Surface): void {
		const { x, y } = this.mRectLeftDownPos;
		const [right, top] = [x + this.mRectWidth, y + this.mRectHigh];
		const rect = [
			{ x, y },
			{ x: right, y },
			{ x: right, y: top },
			{ x, y: top },
		];
		drawOutline(graphics, rect, BLUE);
		drawOutline(graphics, this.trapezoid(), RED);
	}

	private trapezoid(): Point[] {
		const { x, y } = this.mTrapezoidalLeftDownPos;
		// Half the difference in width, which equals `GetTrapezoidalWidthOffset` at full height.
		const inset = (this.mTrapezoidalBottomWidth - this.mTrapezoidalTopWidth) / 2;
		const [right, top] = [x + this.mTrapezoidalBottomWidth, y + this.mTrapezoidalHigh];
		return [
			{ x, y },
			{ x: right, y },
			{ x: right - inset, y: top },
			{ x: x + inset, y: top },
		];
	}
}
