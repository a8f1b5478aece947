/** What a scroll view has decided for the finger that is on it. */
export enum EnumScrollMoveState {
	eNone = 0,
	/** Left to what lies under the finger. */
	eChildMove = 1,
	eSelfMove = 2,
	/** A scroll view around this one has taken it. */
	eParentMove = 3,
}
