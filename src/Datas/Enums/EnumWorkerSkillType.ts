/** Effects of worker skills, building skills and achievement bonuses. */
export enum EnumWorkerSkillType {
	/** Worker skill: produces goods. Building skill: raises the level of the goods. */
	eItem = 1,
	/** Shortens the production time. */
	eCreateSpeed = 2,
	/** Adds units to each batch. */
	eItemCount = 3,
	/** Raises the price of goods. */
	eItemPrice = 4,
	/** Shortens the time that customers need to buy. */
	eBuySpeed = 5,
	/** Worker skill: catches monsters. Building skill: raises the level of the monsters. */
	eMonster = 6,
	/** Raises the gold for killed monsters. */
	eGoldUp = 7,
	/** Raises the fame for killed monsters. */
	eExpUp = 8,
	/** Makes heroes walk faster. */
	eHeroSpeed = 9,
	/** Raises the number of cargo slots or cages that can produce automatically. */
	eAutoOutput = 10,
	/** Shortens the trips of the post carriages. */
	ePostSpeed = 11,
	/** Raises the price that the travelling trader pays. */
	eBusiness = 12,
}
