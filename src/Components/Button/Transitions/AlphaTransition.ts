import { ABS_ButtonDurationTransition } from "./ABS_ButtonDurationTransition";

/** Press effect that changes the opacity of the target. */
export class AlphaTransition extends ABS_ButtonDurationTransition {
	private mOriginAlpha = 255;

	/** `transition_alpha` is the opacity during a press, as a fraction of the target's original opacity. */
	constructor(
		public transition_alpha = 1,
		duration?: number,
	) {
		super(duration);
	}

	override ResetByOriginValue(): void {
		this.mTarget.opacity = this.mOriginAlpha;
	}

	protected override RecordOriginValue(): void {
		this.mOriginAlpha = this.mTarget.opacity;
	}

	protected override RunClickStartTransition() {
		return this.glide({ opacity: this.mOriginAlpha * this.transition_alpha });
	}

	protected override RunClickEndTransition() {
		return this.glide({ opacity: this.mOriginAlpha });
	}
}
