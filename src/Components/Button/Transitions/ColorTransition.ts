/*
 * Glides the target's colour to `transition_color` on a press and back to the recorded colour on
 * release.
 */
import { ABS_ButtonDurationTransition } from "./ABS_ButtonDurationTransition";

/** Press effect that changes the colour of the target. */
export class ColorTransition extends ABS_ButtonDurationTransition {
	/**
	 * Stays 0xffffff until `Record` stores the target's colour, so a release before that glides to
	 * 0xffffff.
	 */
	private mOriginColor = 0xffffff;

	constructor(
		public transition_color = 0x000000,
		duration?: number,
	) {
		super(duration);
	}

	override ResetByOriginValue(): void {
		this.mTarget.color = this.mOriginColor;
	}

	protected override RecordOriginValue(): void {
		this.mOriginColor = this.mTarget.color;
	}

	protected override RunClickStartTransition() {
		return this.glide({ color: this.transition_color });
	}

	protected override RunClickEndTransition() {
		return this.glide({ color: this.mOriginColor });
	}
}
