import type { THeroTargetEventRow } from "@/Datas/TableConfig";
import type { StorageData_Hero_TargetInfo } from "@/Logics/Managers/NetManager/NetDataStructure";

/** Wish of a hero on the map. `Refresh` updates it from the save data. */
export class HeroTargetEvent {
	/** True if the wish is fulfilled or given up. */
	isFinish = false;
	/** True if the hero got everything that the wish asks for. */
	isHappy = false;
	readonly needCount: number;

	constructor(
		/** Index in the hero's `needTargetList`. Never changes, because new wishes are added at the end. */
		readonly targetIndex: number,
		readonly targetEvent: THeroTargetEventRow,
		target: StorageData_Hero_TargetInfo,
	) {
		this.needCount = target.needCount;
		this.Refresh(target);
	}

	Refresh({ finishOrder, hasCount, needCount }: StorageData_Hero_TargetInfo): void {
		this.isFinish = finishOrder > 0;
		this.isHappy = hasCount >= needCount;
	}
}
