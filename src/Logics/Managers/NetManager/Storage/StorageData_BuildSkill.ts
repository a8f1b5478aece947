/** Skills that the player has bought for stores and caves. */
export class StorageData_BuildSkill {
	/** Always empty. The skills are stored directly in this record, by building id. */
	skillDict = {};
	/** Ids of the building's bought skills, by skill index. Skills that were not bought are null or missing. */
	[buildingId: number]: (number | null)[];
}
