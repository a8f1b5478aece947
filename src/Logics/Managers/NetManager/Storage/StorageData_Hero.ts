/** Heroes in the town, by their uid. */
export class StorageData_Hero {
	heroDic: Record<number, StorageData_Hero_Info> = {};
}

export class StorageData_Hero_Info {
	uid = 0;
	/** Id of the hero in `THero`. */
	tid = 0;
	lv = 0;
	lastTargetBuildingTid = 0;
	/** Id of the building to which the hero goes, or in which the hero is. 0 (the gate) if no wish is open. */
	curTargetBuildingTid = 0;
	/** Id of the building in which the hero is. 0 if the hero is in no building. */
	curBuildTid = 0;
	needTargetList: StorageData_Hero_TargetInfo[] = [];
	/** Index of the wish that the store serves. Only valid while the hero is in a store. */
	curTargetIndex = -1;
}

/** A wish of a hero. */
export class StorageData_Hero_TargetInfo {
	uid = 0;
	/** Id of the wish in `THeroTargetEvent`. */
	tid = 0;
	needCount = 0;
	hasCount = 0;
	/** Place of the wish among the hero's done or skipped wishes, from 1. 0 while the wish is open. */
	finishOrder = 0;
	isAdditional = EnumHeroTargetAddInfo.eInit;
}

/** Tells when a hero got a wish. */
export enum EnumHeroTargetAddInfo {
	/** Wish that the hero had before coming to the town. */
	eInit = 0,
	/** Wish that the hero got in the town, after a purchase or a fight. */
	eAdditional = 1,
}

/** Type of thing that a hero wishes for. */
export enum EnumHeroTargetInfo {
	eItem = 0,
	eMonster = 1,
}
