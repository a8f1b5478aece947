import type { EnumRoleFSMState } from "./EnumRoleFSMState";

/** The way to another state, open while its condition holds or, inverted, while it does not. */
export class RoleFSMTransition {
	constructor(
		private readonly mNextState: EnumRoleFSMState,
		private readonly mValidCb: (() => boolean) | undefined,
		private readonly mIsInversion: boolean,
	) {}

	get NextState(): EnumRoleFSMState {
		return this.mNextState;
	}

	/** A missing condition counts as one that does not hold. */
	get IsValid(): boolean {
		const isValid = this.mValidCb?.() ?? false;
		return isValid !== this.mIsInversion;
	}
}
