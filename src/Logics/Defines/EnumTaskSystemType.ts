/** Kinds of tasks. The values are also the keys of the tasks in the save data. */
export enum EnumTaskSystemType {
	eTaskBox = 0,
	eSevenDay = 1,
	eDaily = 2,
	eNovice = 3,
	eAchievement = 4,
	eLevel = 5,
	/** Number of kinds. */
	eCount = 6,
}
