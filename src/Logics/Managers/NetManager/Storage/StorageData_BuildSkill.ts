/** The skills that are bought for stores and caves. */
export class StorageData_BuildSkill {
	/** Always empty: the skills stand beside it, by building. */
	skillDict = {};
	/** The skills by their place in the building's row; places that are not bought are missing, or null once loaded. */
	[buildingId: number]: (number | null)[];
}
