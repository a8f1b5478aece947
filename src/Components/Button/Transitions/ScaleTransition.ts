import { ABS_ButtonDurationTransition } from "./ABS_ButtonDurationTransition";

/** Press effect that makes the target larger or smaller. A mirrored target stays mirrored. */
export class ScaleTransition extends ABS_ButtonDurationTransition {
	private mOriginScale = { x: 1, y: 1 };

	/** `transition_scale` is the scale during a press, relative to the target's original scale. */
	constructor(
		public transition_scale = 1.2,
		duration?: number,
	) {
		super(duration);
	}

	override ResetByOriginValue(): void {
		this.mTarget.setScale(this.mOriginScale.x, this.mOriginScale.y);
	}

	protected override RecordOriginValue(): void {
		this.mOriginScale = { x: this.mTarget.scaleX, y: this.mTarget.scaleY };
	}

	protected override RunClickStartTransition() {
		const { x, y } = this.mOriginScale;
		return this.glide({ scaleX: x * this.transition_scale, scaleY: y * this.transition_scale });
	}

	protected override RunClickEndTransition() {
		return this.glide({ scaleX: this.mOriginScale.x, scaleY: this.mOriginScale.y });
	}
}
