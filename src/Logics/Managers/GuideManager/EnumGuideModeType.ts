/** Which touches reach the nodes that a step shows, and which end the step. "Force": only those on the nodes. */
export enum EnumGuideModeType {
	eThroughForce = 1,
	eThroughWeaken = 2,
	eNoThroughForce = 3,
	eNoThroughWeaken = 4,
	/** The game itself ends the step. */
	eThroughNotTriggerGuide = 5,
}
