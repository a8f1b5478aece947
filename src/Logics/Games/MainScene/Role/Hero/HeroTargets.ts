import { THeroTargetEvent, type THeroTargetEventRow } from "@/Datas/TableConfig";
import type { StorageData_Hero_Info } from "@/Logics/Managers/NetManager/Storage/StorageData_Hero";
import { HeroTargetEvent } from "./HeroTargetEvent";

/** Where a hero comes from and where he goes, and his wishes there. Read anew from his record whenever that has changed. */
export class HeroTargets {
	/** Those of the building that he left, as they stood then. */
	mLastTargetEventList: readonly HeroTargetEvent[] = [];
	/** Those of the building that he is heading for. */
	mCurTargetEventList: readonly HeroTargetEvent[] = [];
	/** One that he has got since the refresh before. */
	mNewTargetEvent: THeroTargetEventRow | undefined;
	mLastTargetBuildingId = 0;
	/** 0, the village gate: he leaves. */
	mCurTargetBuildingId = 0;
	/** 0: none. */
	mCurInBuildingId = 0;
	/** Wishes in the record at the last refresh. */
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

	/** The wishes so far, and a new one if it is for the same place. A hero who has only just come has no new ones. */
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
