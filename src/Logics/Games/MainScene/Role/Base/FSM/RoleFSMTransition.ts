import type { EnumRoleFSMState } from "./EnumRoleFSMState";

/**
 * Transition to another state. The transition is open while its condition is true. An inverted transition is open while
 * its condition is false.
 */
export class RoleFSMTransition {
	constructor(
		private readonly mNextState: EnumRoleFSMState,
		private readonly mValidCb: (() => boolean) | undefined,
		private readonly mIsInversion: boolean,
	) {}

	get NextState(): EnumRoleFSMState {
		return this.mNextState;
	}

	/** True if the transition is open. A missing condition counts as false. */
	get IsValid(): boolean {
		const isValid = this.mValidCb?.() ?? false;
		return isValid !== this.mIsInversion;
	}
}
