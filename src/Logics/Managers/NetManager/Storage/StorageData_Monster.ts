/** Monsters that were caught, by `TMonster`. */
export class StorageData_Monster {
	monsterDic: Record<number, StorageData_Monster_Info> = {};
	/** How many the arena holds at once. */
	monsterLimitCount = 0;
}

export class StorageData_Monster_Info {
	/** Its `TMonster`. */
	tid = 0;
	/** On the arena's field. */
	fieldCount = 0;
	/** Waiting to be put there. */
	freeCount = 0;
}
