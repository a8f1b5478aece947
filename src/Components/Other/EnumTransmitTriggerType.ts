/** Moment at which `RectTransmitTouch` reports a tap. */
export enum EnumTransmitTriggerType {
	/** When the finger touches the screen. */
	eClickDown = 0,
	/** When the finger is lifted. */
	eClickUpNoMove = 1,
	/** When the finger is lifted. Finger movements also reach the ancestors of the component's node. */
	eClickUpAfterMove = 2,
}
