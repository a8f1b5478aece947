/** Skills that the player has bought for stores and caves. */
export class StorageData_BuildSkill {
	/** Always empty. The skills are stored directly in this record, by building id. */
	skillDict = {};
	/**
	 * Ids of the building's bought skills, by their index in the building's list of skills. A skill that was not bought
	 * is missing or null.
	 */
	[buildingId: number]: (number | null)[];
}
