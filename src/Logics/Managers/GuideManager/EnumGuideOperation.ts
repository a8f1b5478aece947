/** Touch with which the player ends a guide step. */
export enum EnumGuideOperation {
	eClickDown = 1,
	eClickUp = 2,
	/** Has the same effect as `eClickDown`. The 200 milliseconds are not measured. */
	eClickUpIn200ms = 3,
	eAmplification = 4,
	eDrop = 5,
}
