/** Scroll view that follows the finger. `eNone` until the direction of the drag is known. */
export enum EnumScrollMoveState {
	eNone = 0,
	/**
	 * The finger moves mainly sideways on a vertical scroll view, or mainly up or down on a horizontal scroll view. If an
	 * inner scroll view is under the finger, only the inner one moves. Otherwise this scroll view still follows the
	 * finger.
	 */
	eChildMove = 1,
	eSelfMove = 2,
	/** An outer scroll view follows the finger. */
	eParentMove = 3,
}
