/*
 * Checks how `HeroTargets` follows a hero's record from one `Refresh` to the next. Each test
 * starts from the same state: a small wish table, a hero bound for the tavern and one refresh
 * already done. The tests then change the shared `record` in place and refresh again, because the
 * results depend on the difference from the previous refresh.
 */
import { beforeEach, expect, test } from "vitest";
import { EnumBuild, TableTool } from "@/Datas/TableConfig";
import { StorageData_Hero_Info, StorageData_Hero_TargetInfo } from "@/Logics/Managers/NetManager/NetDataStructure";
import { HeroTargets } from "./HeroTargets";

const { eJiuGuan, eYiGuan, eCunKou } = EnumBuild;
/** Buildings by wish id: wishes 1 and 2 are for the tavern, wishes 3 and 4 for the clinic. */
const EVENTS = { 1: eJiuGuan, 2: eJiuGuan, 3: eYiGuan, 4: eYiGuan };

let targets: HeroTargets;
let record: StorageData_Hero_Info;

beforeEach(() => {
	const rows = Object.entries(EVENTS).map(([id, building_id]) => [id, { id: Number(id), building_id }]);
	TableTool.InitJson({ THeroTargetEvent: Object.fromEntries(rows) });
	targets = new HeroTargets();
	record = Object.assign(new StorageData_Hero_Info(), { curTargetBuildingTid: eJiuGuan });
	for (const wish of [1, 3, 2]) addWish(wish);
	// The stored wish count is still 0 here, so none of the three wishes is reported as new.
	targets.Refresh(record);
});

function addWish(tid: number): void {
	record.needTargetList.push(Object.assign(new StorageData_Hero_TargetInfo(), { tid, needCount: 3 }));
}

const idsOf = (events: HeroTargets["mCurTargetEventList"]) => events.map(({ targetEvent }) => targetEvent.id);

test("a new hero has the wishes for the first building", () => {
	expect(idsOf(targets.mCurTargetEventList)).toEqual([1, 2]);
	expect(targets).toMatchObject({ mLastTargetEventList: [], mNewTargetEvent: undefined });
});

test("on the way to the next building, the previous wishes tell whether they were fulfilled", () => {
	// Wishes were added in the order 1, 3, 2, so indexes 0 and 2 are the tavern wishes. Both are
	// finished, but 1 of 3 goods leaves the first unhappy, while 3 of 3 makes the other happy.
	Object.assign(record.needTargetList[0], { hasCount: 1, finishOrder: 1 });
	Object.assign(record.needTargetList[2], { hasCount: 3, finishOrder: 2 });
	Object.assign(record, { curTargetBuildingTid: eYiGuan, lastTargetBuildingTid: eJiuGuan });
	targets.Refresh(record);
	expect(targets.mLastTargetEventList.map(({ isFinish, isHappy }) => [isFinish, isHappy])).toEqual([
		[true, false],
		[true, true],
	]);
	expect(idsOf(targets.mCurTargetEventList)).toEqual([3]);
	expect([targets.mLastTargetBuildingId, targets.mCurTargetBuildingId]).toEqual([eJiuGuan, eYiGuan]);
});

test("a new wish for the same building is added; a leaving hero has no wishes", () => {
	// The record grows from 3 to 4 wishes while the building stays the same, so the list is
	// extended and a repeated wish id is kept.
	addWish(2);
	targets.Refresh(record);
	expect(idsOf(targets.mCurTargetEventList)).toEqual([1, 2, 2]);
	expect(targets.mNewTargetEvent?.id).toBe(2);
	expect(targets.mLastTargetBuildingId).toBe(eJiuGuan);

	record.curTargetBuildingTid = eCunKou;
	// The count stays at 4, which clears the new wish.
	targets.Refresh(record);
	expect(targets.mNewTargetEvent).toBeUndefined();
	expect(targets.mCurTargetEventList).toEqual([]);
});
