/** When a tap counts. */
export enum EnumTransmitTriggerType {
	eClickDown = 0,
	/** Moves go no further. */
	eClickUpNoMove = 1,
	/** Moves reach the node's ancestors. */
	eClickUpAfterMove = 2,
}
