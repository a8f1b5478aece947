/** Construction state of all buildings, by building id. */
export class StorageData_Build {
	builds: Record<number, BuildStruct> = {};
}

export class BuildStruct {
	buildTids: number | null = null;
	unlocks = false;
	/**
	 * End of the construction, in milliseconds. 0 if no construction has begun. For buildings that are open from the
	 * start: time of the player's registration.
	 */
	timeStamp: number | null = null;
}

export interface Req_Build_Unlock {
	buildTid: number;
}
