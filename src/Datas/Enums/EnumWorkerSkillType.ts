/** What a skill of a worker or a building, or the bonus of an achievement, does. */
export enum EnumWorkerSkillType {
	/** Produces goods. */
	eItem = 1,
	/** Faster production. */
	eCreateSpeed = 2,
	/** More units in a batch. */
	eItemCount = 3,
	/** Higher prices of goods. */
	eItemPrice = 4,
	/** Heroes buy faster. */
	eBuySpeed = 5,
	/** Breeds monsters. */
	eMonster = 6,
	/** More gold from monsters. */
	eGoldUp = 7,
	/** More fame from monsters. */
	eExpUp = 8,
	/** Heroes walk faster. */
	eHeroSpeed = 9,
	/** Automatic production. */
	eAutoOutput = 10,
	/** Shorter trips of the post carriages. */
	ePostSpeed = 11,
	/** The travelling trader pays more. */
	eBusiness = 12,
}
