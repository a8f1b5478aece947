import { ABS_ButtonDurationTransition } from "./ABS_ButtonDurationTransition";

/** Grows or shrinks while it is pressed. A mirrored target stays mirrored. */
export class ScaleTransition extends ABS_ButtonDurationTransition {
	private mOriginScale = { x: 1, y: 1 };

	/** A part of the target's own scale. */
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
