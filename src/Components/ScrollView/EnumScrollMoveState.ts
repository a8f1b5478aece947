/** Which of several nested scroll views follows the finger. `eNone` means that this is not decided yet. */
export enum EnumScrollMoveState {
	eNone = 0,
	/** A scroll view inside this one, if there is one under the finger. */
	eChildMove = 1,
	eSelfMove = 2,
	/** A scroll view around this one. */
	eParentMove = 3,
}
