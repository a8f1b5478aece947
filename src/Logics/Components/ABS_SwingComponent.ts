import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";

const FRAMES_PER_SECOND = 60;

/** Moves a value of its node back and forth between two limits, a little in each frame. */
export abstract class ABS_SwingComponent extends Component {
	/** Time from one limit to the other, in seconds. Correct only at 60 frames per second. */
	@stored interval_time_second = 1;
	private mIsFalling = false;
	private mPerFrameChangeValue = 0;

	protected abstract get limits(): [low: number, high: number];
	protected abstract currentValue: number;

	override start(): void {
		const [low, high] = this.limits;
		this.mIsFalling = this.currentValue > low;
		this.mPerFrameChangeValue = (high - low) / (FRAMES_PER_SECOND * this.interval_time_second);
	}

	override update(): void {
		this.currentValue += this.mIsFalling ? -this.mPerFrameChangeValue : this.mPerFrameChangeValue;
		const [low, high] = this.limits;
		if (this.currentValue >= high) this.mIsFalling = true;
		if (this.currentValue <= low) this.mIsFalling = false;
	}
}
