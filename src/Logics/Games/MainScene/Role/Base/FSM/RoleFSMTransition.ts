import type { EnumRoleFSMState } from "./EnumRoleFSMState";

/** Transition to another state. Its condition must be true, or false if the transition is inverted. */
export class RoleFSMTransition {
	constructor(
		private readonly mNextState: EnumRoleFSMState,
		private readonly mValidCb: (() => boolean) | undefined,
		private readonly mIsInversion: boolean,
	) {}

	get NextState(): EnumRoleFSMState {
		return this.mNextState;
	}

	/** True if the role can change to `NextState` now. A missing condition counts as false. */
	get IsValid(): boolean {
		const isValid = this.mValidCb?.() ?? false;
		return isValid !== this.mIsInversion;
	}
}
