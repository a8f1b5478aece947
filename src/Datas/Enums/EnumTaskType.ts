/** The events that advance tasks, with the id that each event names. */
export enum EnumTaskType {
	eNull = 0,
	/** A building's level rose (the building). */
	eUplevelBuild = 1,
	/** A hero was served. */
	eEntertainHero = 2,
	/** Heroes spent gold in the town. */
	eCollectGold = 3,
	eKillMonster = 4,
	/** A sale to the travelling trader. */
	eDealWithMen = 5,
	/** A post carriage left. */
	eDealWithPostStation = 6,
	/** A store sold goods (the goods, the hero). */
	eSellProp = 7,
	/** A building was unlocked (the building). */
	eUnlockBuild = 8,
	/** Goods were produced (the goods). */
	eProductCargo = 9,
	/** Never raised. */
	eProductCargoEnd = 10,
	/** A hero was recruited (the hero). */
	eRecruitHero = 11,
	/** Never raised. */
	eRecruitCount = 12,
	/** Never raised. */
	eUseOneKeyRecruit = 13,
	/** A customer seat was unlocked (the building). */
	eUnlockHeroSlot = 14,
	/** A cargo seat was unlocked (the building). */
	eUnlockCargoSlot = 15,
	/** A staff seat was unlocked (the building). */
	eUnlockStaffSlot = 16,
	/** A worker took a staff seat (the building). */
	eAddStaffToSlot = 17,
	eEmployStaff = 18,
	/** A monster was put into the arena (the arena). */
	ePutInMonster = 19,
	/** A cave bred monsters (the monster). */
	eCatchMonster = 20,
	/** Never raised. */
	eCatchMonsterEnd = 21,
	/** The arena was extended (the arena). */
	eColosseumExtension = 22,
	/** Fame was gained (item 5). */
	ePrestige = 23,
	/** Automatic production was switched on (the building). */
	eSetAutoProduct = 24,
	/** A hero sold spoils at the market. */
	eSellToMarket = 25,
}
