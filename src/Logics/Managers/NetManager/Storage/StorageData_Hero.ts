/** The heroes in the town by uid. */
export class StorageData_Hero {
	heroDic: Record<number, StorageData_Hero_Info> = {};
}

export class StorageData_Hero_Info {
	uid = 0;
	/** Its `THero`. */
	tid = 0;
	lv = 0;
	lastTargetBuildingTid = 0;
	/** Where it is heading; 0: no wish is open, so it leaves. */
	curTargetBuildingTid = 0;
	/** The building that it is in; 0: none. */
	curBuildTid = 0;
	needTargetList: StorageData_Hero_TargetInfo[] = [];
	/** The wish that is being served; -1: none. */
	curTargetIndex = -1;
}

/** A wish. */
export class StorageData_Hero_TargetInfo {
	uid = 0;
	/** Its `THeroTargetEvent`. */
	tid = 0;
	needCount = 0;
	hasCount = 0;
	/** 0 while it is open, then its place among those that are done or skipped. */
	finishOrder = 0;
	isAdditional = EnumHeroTargetAddInfo.eInit;
}

/** When a hero got a wish. */
export enum EnumHeroTargetAddInfo {
	/** On arrival. */
	eInit = 0,
	/** Later, by something that happened. */
	eAdditional = 1,
}

/** What a wish is about. */
export enum EnumHeroTargetInfo {
	eItem = 0,
	eMonster = 1,
}
