/** The player's monsters, by their id in `TMonster`. */
export class StorageData_Monster {
	monsterDic: Record<number, StorageData_Monster_Info> = {};
	/** Largest number of monsters that can be on the arena's field. */
	monsterLimitCount = 0;
}

export class StorageData_Monster_Info {
	/** Id of the monster in `TMonster`. */
	tid = 0;
	/** Number of monsters of this kind on the arena's field. */
	fieldCount = 0;
	/** Number of monsters of this kind that wait in their cave. */
	freeCount = 0;
}
