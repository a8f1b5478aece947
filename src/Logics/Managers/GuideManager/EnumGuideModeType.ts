/**
 * Decides which touches reach the nodes of a guide step, and which touches end the step. If there are no nodes to
 * touch, any touch ends the step, except with `eThroughNotTriggerGuide`.
 */
export enum EnumGuideModeType {
	/** Touches reach the nodes. A touch on a node ends the step. */
	eThroughForce = 1,
	/** Touches reach the nodes. A touch anywhere ends the step. */
	eThroughWeaken = 2,
	/** Touches do not reach the nodes, and no touch ends the step. */
	eNoThroughForce = 3,
	/** Touches do not reach the nodes. A touch anywhere ends the step. */
	eNoThroughWeaken = 4,
	/** Touches reach the nodes. The game itself ends the step. */
	eThroughNotTriggerGuide = 5,
}
