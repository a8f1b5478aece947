import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";

const FRAMES_PER_SECOND = 60;

/** Makes a value of its node, such as the scale, rise and fall between two limits. */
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
