/*
 * Moves a shown number towards the latest total. `SetTargetValue` sets the goal and the time, and
 * `update` spends that time frame by frame, then shows the exact total.
 */
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";

/** Shows the profit of a store. Counts up to each new total. */
export class StoreProfitComponent extends Component {
	/** Time for counting up to a new total, in seconds. */
	@stored interval_second = 1;
	@stored lb_profit!: Label;
	@stored nd_coin: Node | null = null;

	private mTargetValue = 0;
	private mCurValue = 0;
	private mLeftTime = 0;
	private mShownValue: number | null = null;

	SetIntervalTime(seconds: number): void {
		this.interval_second = seconds;
	}

	SetTargetValue(total: number): void {
		this.mTargetValue = total;
		if (total !== 0) {
			// Adds to the time that is left: a new total with 0.4 s to go is reached after 1.4 s.
			this.mLeftTime += this.interval_second;
			return;
		}
		this.mLeftTime = 0;
		this.mCurValue = 0;
		this.show(0);
	}

	override update(dt: number): void {
		if (this.mTargetValue <= 0 || this.mLeftTime <= 0) {
			this.show(this.mTargetValue);
			return;
		}
		// Keeps the speed even: from 0 to 100 in 1 s, frames of 0.1 s add 100 * 0.1 / 1 = 10, then
		// 90 * 0.1 / 0.9 = 10.
		this.mCurValue += ((this.mTargetValue - this.mCurValue) * dt) / this.mLeftTime;
		this.mLeftTime -= dt;
		this.show(Math.floor(this.mCurValue));
	}

	private show(value: number): void {
		if (value === this.mShownValue) return;

		this.mShownValue = value;
		this.lb_profit.text = String(value);
	}
}
