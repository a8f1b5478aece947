/** State of all buildings, by building id. */
export class StorageData_Build {
	builds: Record<number, BuildStruct> = {};
}

export class BuildStruct {
	buildTids: number | null = null;
	unlocks = false;
	/**
	 * Time in milliseconds. For a building that was open from the start: the time of the player's registration. For other
	 * buildings: the end of the construction, or 0 if no construction has begun.
	 */
	timeStamp: number | null = null;
}

export interface Req_Build_Unlock {
	buildTid: number;
}
