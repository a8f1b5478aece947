import type { StorageData_Hero_Info, StorageData_Hero_TargetInfo } from "@/Logics/Managers/NetManager/NetDataStructure";

/** Id of the wish in `THeroTargetEvent`, or an object that also sets other values of the wish. */
type Wish = number | ({ tid: number } & Partial<StorageData_Hero_TargetInfo>);

/** Returns a hero's record for the save data. `hero` replaces the default values. */
export function heroWith(wishes: readonly Wish[], hero: Partial<StorageData_Hero_Info> = {}): StorageData_Hero_Info {
	return {
		uid: 1,
		tid: 1,
		lv: 1,
		lastTargetBuildingTid: 0,
		curTargetBuildingTid: 0,
		curBuildTid: 0,
		curTargetIndex: -1,
		needTargetList: wishes.map((wish, i) => ({
			uid: i + 1,
			needCount: 1,
			hasCount: 0,
			finishOrder: 0,
			isAdditional: 0,
			...(typeof wish === "number" ? { tid: wish } : wish),
		})),
		...hero,
	};
}
