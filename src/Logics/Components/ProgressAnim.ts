import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Label } from "@/Engine/Text/Label";

const SECONDS = 0.5;

/** A bar that glides to new values, through full and on from empty where a level was reached. */
export class ProgressAnim extends Component {
	@stored bar!: Sprite;
	@stored lb_val: Label | null = null;
	/** In a second; worked out anew for each change. */
	@stored dt_val = 20;

	/** Where it goes. */
	private _val = 0;
	private _maxVal = 0;
	/** Where it is. */
	private val = 0;
	private maxVal = 0;
	/** It has to go through full first. */
	private isFull = false;
	private isChange = false;
	private FullCallBack: (() => void) | null = null;
	private mCheckFull: (() => boolean) | null = null;

	/** Called when the bar is full and when it has arrived. */
	set AnimCallBack(callback: (() => void) | null) {
		this.FullCallBack = callback;
	}

	override onEnable(): void {
		this.isChange = false;
		this.isFull = false;
	}

	/** A check of the owner's can tell that the bar goes through full although its maximum stays. */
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

	/** Without a glide. */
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
		const way = this._val - this.val + (this.isFull ? this.maxVal : 0);
		this.dt_val = way / SECONDS;
	}

	private show(value: number, maximum: number): void {
		this.val = value;
		this.maxVal = maximum;
		this.bar.fill = value / maximum;
		if (this.lb_val) this.lb_val.text = `${Math.trunc(value)}/ ${maximum}`;
	}
}
