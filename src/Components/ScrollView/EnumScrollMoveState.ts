/**
 * Tells a scroll view whether the finger scrolls this view, or a view inside or around it. `eNone` means that this is
 * not decided yet.
 */
export enum EnumScrollMoveState {
	eNone = 0,
	/** An inner scroll view, if the finger is over such a view. */
	eChildMove = 1,
	eSelfMove = 2,
	/** An outer scroll view. */
	eParentMove = 3,
}
