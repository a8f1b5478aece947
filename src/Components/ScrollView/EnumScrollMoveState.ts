/** Says which scroll view follows the finger during a touch. `eNone` means that this is not decided yet. */
export enum EnumScrollMoveState {
	eNone = 0,
	/** This scroll view does not follow the finger, but a scroll view inside it can. */
	eChildMove = 1,
	eSelfMove = 2,
	/** An outer scroll view follows the finger. */
	eParentMove = 3,
}
