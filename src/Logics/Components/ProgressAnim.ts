import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Label } from "@/Engine/Text/Label";

const SECONDS = 0.5;

/** Progress bar with an animation. At a new level, the bar fills up and then starts again from empty. */
export class ProgressAnim extends Component {
	@stored bar!: Sprite;
	@stored lb_val: Label | null = null;
	/** Amount by which the shown value grows per second. */
	@stored dt_val = 20;

	/** Value to which the bar moves. */
	private _val = 0;
	private _maxVal = 0;
	/** Value that the bar shows now. */
	private val = 0;
	private maxVal = 0;
	/** True if the bar must first fill up, because a new level was reached. */
	private isFull = false;
	private isChange = false;
	private FullCallBack: (() => void) | null = null;
	private mCheckFull: (() => boolean) | null = null;

	/** Function that is called when the bar is full, and when the bar has reached its new value. */
	set AnimCallBack(callback: (() => void) | null) {
		this.FullCallBack = callback;
	}

	override onEnable(): void {
		this.isChange = false;
		this.isFull = false;
	}

	/**
	 * Shows the first value without an animation. Later, a changed maximum counts as a new level. If two levels can have
	 * the same maximum, `checkFull` must return true for a new level.
	 */
	Init(value: number, maximum: number, checkFull: (() => boolean) | null = null): void {
		this.mCheckFull = checkFull;
		this.UpdateUI(value, maximum);
	}

	SetVal(value: number, maximum: number): void {
		if (value === this._val && maximum === this._maxVal) return;

		this.isFull = maximum !== this.maxVal || (this.mCheckFull?.() ?? false);
		this._val = value;
		this._maxVal = maximum;
		this.set_dt();
		this.isChange = true;
	}

	/** Shows a value without an animation. */
	UpdateUI(value: number, maximum: number): void {
		this._val = value;
		this._maxVal = maximum;
		this.isChange = false;
		this.show(value, maximum);
	}

	override update(dt: number): void {
		if (!this.isChange) return;

		this.show(this.val + this.dt_val * dt, this.maxVal);
		if (this.isFull) {
			if (this.val >= this.maxVal) this.startAgain();
		} else if (this.val >= this._val) {
			this.UpdateUI(this._val, this._maxVal);
			this.FullCallBack?.();
		}
	}

	private startAgain(): void {
		this.isFull = false;
		this.show(0, this._maxVal);
		this.set_dt();
		this.FullCallBack?.();
	}

	private set_dt(): void {
		const distance = this._val - this.val + (this.isFull ? this.maxVal : 0);
		this.dt_val = distance / SECONDS;
	}

	private show(value: number, maximum: number): void {
		this.val = value;
		this.maxVal = maximum;
		this.bar.fill = value / maximum;
		if (this.lb_val) this.lb_val.text = `${Math.trunc(value)}/ ${maximum}`;
	}
}
