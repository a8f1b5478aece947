/** Events that tasks count. The id of a hero is the hero's key in `THero`. */
export enum EnumTaskType {
	eNull = 0,
	/**
	 * A store has reached a new level. Reports the id of the store. Level 2 counts as two levels, because level 1 is
	 * never reported.
	 */
	eUplevelBuild = 1,
	/** A hero has finished the visit and leaves the town. Reports the id of the hero. */
	eEntertainHero = 2,
	/** A hero has paid for goods. Each piece of gold counts. Reports the item id of gold and the id of the hero. */
	eCollectGold = 3,
	/** A hero has killed a monster. Reports the ids of the monster and the hero. */
	eKillMonster = 4,
	/** The player has sold spoils to the travelling trader. */
	eDealWithMen = 5,
	/** A carriage has left the post station. */
	eDealWithPostStation = 6,
	/** A store has sold one unit of goods. Reports the ids of the goods and the hero. */
	eSellProp = 7,
	/** A building has been unlocked. Reports the id of the building. */
	eUnlockBuild = 8,
	/** A batch of goods has been ordered. Reports the id of the goods. */
	eProductCargo = 9,
	/** Not used. */
	eProductCargoEnd = 10,
	/** The player has called a hero into the town. Reports the id of the hero. */
	eRecruitHero = 11,
	/** Not used. */
	eRecruitCount = 12,
	/** Not used. */
	eUseOneKeyRecruit = 13,
	/** A customer seat has been unlocked. Reports the id of the store. */
	eUnlockHeroSlot = 14,
	/** A cargo slot has been unlocked. Reports the id of the store. */
	eUnlockCargoSlot = 15,
	/** A staff seat in a store has been unlocked. Reports the id of the store. */
	eUnlockStaffSlot = 16,
	/** A worker has taken a free staff seat in a store. Reports the id of the store. */
	eAddStaffToSlot = 17,
	/** The player has hired a worker. */
	eEmployStaff = 18,
	/** A monster has been put into the arena. Reports the id of the arena. */
	ePutInMonster = 19,
	/** A batch of monsters has been ordered. Reports the id of the monster. */
	eCatchMonster = 20,
	/** Not used. */
	eCatchMonsterEnd = 21,
	/** The arena has been extended by one place. Reports the id of the arena. */
	eColosseumExtension = 22,
	/** The player has gained fame. Reports the item id of fame. Each point of fame counts. */
	ePrestige = 23,
	/** Automatic production has been switched on for a slot. Reports the id of the store or cave. */
	eSetAutoProduct = 24,
	/** A hero has sold spoils at the market. */
	eSellToMarket = 25,
}
