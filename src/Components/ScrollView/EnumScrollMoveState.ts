/** Scroll view that follows the finger. `eNone` until the direction of the drag is known. */
export enum EnumScrollMoveState {
	eNone = 0,
	/** This scroll view does not follow the finger, but a scroll view inside it can. */
	eChildMove = 1,
	eSelfMove = 2,
	/** An outer scroll view follows the finger. */
	eParentMove = 3,
}
