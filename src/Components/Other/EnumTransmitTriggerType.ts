/** Moment at which `RectTransmitTouch` reports a tap. */
export enum EnumTransmitTriggerType {
	eClickDown = 0,
	/** When the finger is lifted. The node's ancestors do not get finger movements. */
	eClickUpNoMove = 1,
	/** When the finger is lifted. The node's ancestors also get finger movements. */
	eClickUpAfterMove = 2,
}
