/**
 * Decides which touches reach the nodes of a guide step, and which touches end the step. Any touch ends a step without
 * nodes, except with `eThroughNotTriggerGuide`. Any touch also ends a step whose nodes have all disappeared.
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
