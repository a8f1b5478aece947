/** The task systems; also the keys of the saved task store. */
export enum EnumTaskSystemType {
	eTaskBox = 0,
	eSevenDay = 1,
	eDaily = 2,
	eNovice = 3,
	eAchievement = 4,
	eLevel = 5,
	/** How many there are. */
	eCount = 6,
}
