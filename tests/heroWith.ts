import type { StorageData_Hero_Info, StorageData_Hero_TargetInfo } from "@/Logics/Managers/NetManager/NetDataStructure";

/** Id of a `THeroTargetEvent` row for a new wish, or an object with the values of a wish that is not new. */
type Wish = number | ({ tid: number } & Partial<StorageData_Hero_TargetInfo>);

/** Returns a hero's record for the save data. The hero is not in a building. */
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
