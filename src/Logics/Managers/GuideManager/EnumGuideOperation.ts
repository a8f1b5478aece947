/** Kind of touch that a guide step asks for. */
export enum EnumGuideOperation {
	eClickDown = 1,
	eClickUp = 2,
	/** Has the same effect as `eClickDown`. The 200 milliseconds are not measured. */
	eClickUpIn200ms = 3,
	eAmplification = 4,
	eDrop = 5,
}
