/** How far the player has been guided; the lists only grow. */
export class StorageData_Guide {
	/** The guide that started last. */
	curMainGuideId = 0;
	/** Every guide that has started. */
	curRecordMainGuideIdList: number[] = [];
	/** Every step that is done. */
	curRecordSubGuideIdList: number[] = [];
}
