/** What the player does to end a step. */
export enum EnumGuideOperation {
	eClickDown = 1,
	eClickUp = 2,
	/** The time isn't measured. */
	eClickUpIn200ms = 3,
	eAmplification = 4,
	eDrop = 5,
}
