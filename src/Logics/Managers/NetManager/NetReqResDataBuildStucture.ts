/** Which buildings are open. */
export class StorageData_Build {
	builds: Record<number, BuildStruct> = {};
}

export class BuildStruct {
	buildTids: number | null = null;
	unlocks = false;
	/** Open from the start: the registration; locked: the end of its construction, or 0 before that begins. */
	timeStamp: number | null = null;
}

export interface Req_Build_Unlock {
	buildTid: number;
}
