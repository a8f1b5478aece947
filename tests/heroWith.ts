import type { StorageData_Hero_Info, StorageData_Hero_TargetInfo } from "@/Logics/Managers/NetManager/NetDataStructure";

/** A `THeroTargetEvent`, and what the wish is like if it isn't new. */
type Wish = number | ({ tid: number } & Partial<StorageData_Hero_TargetInfo>);

/** A hero on his way, as the save data knows him. */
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
