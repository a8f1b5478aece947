import type { THeroTargetEventRow } from "@/Datas/TableConfig";
import type { StorageData_Hero_TargetInfo } from "@/Logics/Managers/NetManager/Storage/StorageData_Hero";

/** A hero's wish, as the town sees it. */
export class HeroTargetEvent {
	/** Done, or given up. */
	isFinish = false;
	/** He got all that he wanted. */
	isHappy = false;
	readonly needCount: number;

	constructor(
		/** Its place in the hero's record, whose list only grows. */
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
