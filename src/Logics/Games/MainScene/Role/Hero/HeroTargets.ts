import { THeroTargetEvent, type THeroTargetEventRow } from "@/Datas/TableConfig";
import type { StorageData_Hero_Info } from "@/Logics/Managers/NetManager/NetDataStructure";
import { HeroTargetEvent } from "./HeroTargetEvent";

/** Previous and current target building of a hero, and the hero's wishes at both buildings. */
export class HeroTargets {
	/** Wishes that the hero had at the previous building, in their last state. */
	mLastTargetEventList: readonly HeroTargetEvent[] = [];
	/** Wishes at the building where the hero is or is going. */
	mCurTargetEventList: readonly HeroTargetEvent[] = [];
	/** New wish that the last `Refresh` has found. Undefined if there was no new wish. */
	mNewTargetEvent: THeroTargetEventRow | undefined;
	mLastTargetBuildingId = 0;
	/** Id of the building where the hero is or is going. 0 is the gate, where heroes leave the town. */
	mCurTargetBuildingId = 0;
	/** Id of the building in which the hero is. 0 if the hero is outside. */
	mCurInBuildingId = 0;
	/** Number of wishes in the hero's record at the last refresh. */
	private mTargetCount = 0;

	Refresh(record: StorageData_Hero_Info): void {
		const { curTargetBuildingTid, lastTargetBuildingTid, curBuildTid, needTargetList } = record;
		const isElsewhere = curTargetBuildingTid === 0 || curTargetBuildingTid !== this.mCurTargetBuildingId;
		const before = this.withAdded(record);
		for (const event of before) event.Refresh(needTargetList[event.targetIndex]);
		if (isElsewhere) this.mLastTargetEventList = before;
		this.mCurTargetEventList = isElsewhere ? openWishes(record) : before;

		this.mCurInBuildingId = curBuildTid;
		this.mLastTargetBuildingId = isElsewhere ? lastTargetBuildingTid : curTargetBuildingTid;
		this.mCurTargetBuildingId = curTargetBuildingTid;
		this.mTargetCount = needTargetList.length;
	}

	/**
	 * Stores the hero's new wish in `mNewTargetEvent`. Returns the wishes in `mCurTargetEventList`, and also the new wish
	 * if it belongs to the hero's target building.
	 */
	private withAdded({ needTargetList, curTargetBuildingTid }: StorageData_Hero_Info): readonly HeroTargetEvent[] {
		const hasGrown = this.mTargetCount > 0 && this.mTargetCount !== needTargetList.length;
		const index = needTargetList.length - 1;
		this.mNewTargetEvent = hasGrown ? THeroTargetEvent.getConfig(needTargetList[index].tid) : undefined;
		if (this.mNewTargetEvent?.building_id !== curTargetBuildingTid) return this.mCurTargetEventList;

		return [...this.mCurTargetEventList, new HeroTargetEvent(index, this.mNewTargetEvent, needTargetList[index])];
	}
}

function openWishes({ needTargetList, curTargetBuildingTid }: StorageData_Hero_Info): HeroTargetEvent[] {
	const events: HeroTargetEvent[] = [];
	for (const [index, target] of needTargetList.entries()) {
		const row = THeroTargetEvent.getConfig(target.tid);
		const isOpenHere = target.finishOrder === 0 && row?.building_id === curTargetBuildingTid;
		if (isOpenHere) events.push(new HeroTargetEvent(index, row, target));
	}
	return events;
}
