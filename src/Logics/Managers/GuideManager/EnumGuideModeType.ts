/**
 * Decides which touches reach the nodes of a guide step, and which touches end the step. In the first four modes, any
 * touch ends a step without nodes to touch.
 */
export enum EnumGuideModeType {
	/** The nodes receive their touches. Only a touch on a node ends the step. */
	eThroughForce = 1,
	/** The nodes receive their touches. A touch anywhere ends the step. */
	eThroughWeaken = 2,
	/** The nodes receive no touches, and no touch ends the step. */
	eNoThroughForce = 3,
	/** The nodes receive no touches. A touch anywhere ends the step. */
	eNoThroughWeaken = 4,
	/** The nodes receive their touches. Only the game itself ends the step. */
	eThroughNotTriggerGuide = 5,
}
