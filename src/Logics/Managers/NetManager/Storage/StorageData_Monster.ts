/** The player's monsters. `monsterDic` has one entry for each kind of monster, by its id in `TMonster`. */
export class StorageData_Monster {
	monsterDic: Record<number, StorageData_Monster_Info> = {};
	/** Largest number of monsters that can be on the arena's field. */
	monsterLimitCount = 0;
}

export class StorageData_Monster_Info {
	/** Id of the monster in `TMonster`. */
	tid = 0;
	/** Number of monsters of this kind in the arena. Includes monsters that are still on their way from their cave. */
	fieldCount = 0;
	/** Number of monsters of this kind that wait in their cave. */
	freeCount = 0;
}
