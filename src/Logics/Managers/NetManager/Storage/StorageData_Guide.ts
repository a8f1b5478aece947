/** The player's progress in the guide. */
export class StorageData_Guide {
	/** Id of the guide that started last. */
	curMainGuideId = 0;
	/** Ids of all guides that have started. */
	curRecordMainGuideIdList: number[] = [];
	/** Ids of all guide steps that are done. */
	curRecordSubGuideIdList: number[] = [];
}
