/*
 * Runs the cave model in a simulated town and compares its live cages with the save data and the
 * monster counts. A test orders batches, lets game time pass with `wait`, and then reads the
 * results again. Some tests start several calls before awaiting them, because the model must claim
 * a cage or seat before its first await if fast taps are to come out right.
 */
import { CATCHER, CAVE, GOLD } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { SavePart } from "@tests/Town";
import { describe, expect, test, vi } from "vitest";
import { EnumTaskType } from "@/Datas/TableConfig";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";

/** Id of the monster that `CATCHER` catches. A batch of two monsters takes thirty seconds. */
const MONSTER = 1;

/**
 * Opens a cave with its worker already on seat 0. Each section in `save` replaces the whole
 * default section of the same name, so a test that passes `global` must include its own gold.
 */
async function openCave(save: SavePart = {}) {
	const town = await newTown({
		save: {
			global: { itemDict: { [GOLD]: 10_000 } },
			workersInfo: { workers: { [CATCHER]: { lv: 1, storeId: CAVE, skillLvs: [[1, 0]] } } },
			build: { builds: { [CAVE]: { unlocks: true } } },
			...save,
		},
	});
	const { caves } = town;
	await caves.AddStaff(CAVE, 0, CATCHER);
	// The last entry is the cage still for sale, so four entries mean three usable cages.
	const cages = () => caves.GetCave(CAVE).monsters[0].map(({ leftCount }) => leftCount);
	const monsterRecord = () => town.save.monster.monsterDic[MONSTER] ?? { freeCount: 0, fieldCount: 0 };
	const wait = (seconds: number) => town.run(seconds, 0.1);
	return { town, caves, cave: caves.GetCave(CAVE), saved: town.save.buildCave.caves[CAVE], cages, monsterRecord, wait };
}

describe("monsters", () => {
	test("are caught one batch after the other, and wait for the arena", async () => {
		const { caves, cave, cages, monsterRecord, wait } = await openCave();
		// Each call fills its cage before it awaits the request, so the next call already sees
		// that cage as taken. The fourth finds none free.
		const orders = [1, 2, 3, 4].map(() => caves.AddMonster(CAVE, 0, false));
		expect(await Promise.all(orders)).toEqual([0, 1, 2, undefined]);
		await wait(29);
		expect([monsterRecord().freeCount, cave.FindMonster(MONSTER)]).toEqual([0, false]);
		await wait(2);
		// `leftCount` is set when a batch is ordered, so the two waiting batches also show 2. Only
		// the first batch, finished after 30 seconds, counts as free.
		expect([monsterRecord().freeCount, cave.FindMonster(MONSTER), cages()]).toEqual([2, true, [2, 2, 2, 0]]);
		await wait(30);
		expect(monsterRecord().freeCount).toBe(4);
	});

	test("leave their cage one by one; after the last monster an automatic cage orders a new batch", async () => {
		const { caves, saved, cages, monsterRecord, wait } = await openCave();
		const { M_Skill } = await import("@/Logics/MVCS/Model/M_Skill");
		vi.spyOn(M_Skill.prototype, "GetAutoCount").mockReturnValue(1);
		await caves.AddMonster(CAVE, 0, false);
		// The last argument is the state before the change, so false turns automatic orders on.
		expect(await caves.ChangeAutoSign(CAVE, 0, 0, false)).toBe(true);
		await wait(31);
		await caves.PutInMonster(MONSTER);
		expect([cages(), monsterRecord()]).toMatchObject([[1, 0, 0, 0], { freeCount: 1, fieldCount: 1 }]);
		await caves.PutInMonster(MONSTER);
		// The second monster empties the cage and the batch is deleted. The cage stays automatic
		// and shows 2 for its new order, but `freeCount` is 0 until that batch is caught.
		expect([cages(), saved.isAutos[0], monsterRecord()]).toMatchObject([
			[2, 0, 0, 0],
			[true, false, false],
			{ freeCount: 0, fieldCount: 2 },
		]);
		vi.restoreAllMocks();
	});

	test("are neither doubled nor lost by fast taps", async () => {
		const { town, caves, cages, monsterRecord, wait } = await openCave();
		await caves.AddMonster(CAVE, 0, false);
		await wait(31);
		// A sale lowers `leftCount` before its request ends, so the third tap finds no monster
		// left in the batch of two.
		const all = [1, 2, 3].map(() => caves.PutInMonster(MONSTER));
		expect(await Promise.all(all)).toEqual([true, true, false]);
		expect([cages(), monsterRecord()]).toMatchObject([[0, 0, 0, 0], { freeCount: 0, fieldCount: 2 }]);
		// Both sales end with an empty batch, but only one may delete it. `SellMonster` checks
		// that the slot is still in the cave.
		expect(town.console.texts("error")).toEqual([]);
	});
});

test("the first cave opens with its first worker", async () => {
	const town = await newTown({ save: { workersInfo: { workers: { [CATCHER]: { lv: 1, skillLvs: [[1, 0]] } } } } });
	await town.buildings.UnlockBuild(CAVE);
	expect(town.save.buildCave.caves[CAVE].staffs).toEqual([CATCHER]);
	// Index 0 is a success here; a refused order gives undefined.
	expect(await town.caves.AddMonster(CAVE, 0, false)).toBe(0);
});

test("a cave's red point disappears when the last free staff seat is taken", async () => {
	const workers = { [CATCHER]: { lv: 1, skillLvs: [[1, 0]] as [number, number][] } };
	const { caves } = await newTown({
		save: { workersInfo: { workers }, build: { builds: { [CAVE]: { unlocks: true } } } },
	});
	const { RedPointManager } = await import("@/Logics/Managers/RedPointManager/RedPointManager");
	const points = () => RedPointManager.GetRedPointValue(`BuildRed.${CAVE}`);
	caves.UpdateRedPoint(CAVE);
	expect(points()).toBe(1);
	await caves.AddStaff(CAVE, 0, CATCHER);
	expect(points()).toBe(0);
});

test("replacing a worker empties the worker's cages", async () => {
	const { town, caves, cages, monsterRecord, wait } = await openCave();
	await caves.AddMonster(CAVE, 0, false);
	await wait(31);
	await caves.AddMonster(CAVE, 0, false);
	// The same worker comes back, yet the caught batch and the unfinished one are both lost. The
	// wait below would reveal a late catch as a `freeCount` of 2.
	await caves.ReplaceStaff(CAVE, 0, CATCHER);
	await wait(31);
	expect([cages(), monsterRecord().freeCount]).toEqual([[0, 0, 0, 0], 0]);
	expect(town.console.texts("error")).toEqual([]);
});

describe("gold", () => {
	test("buys staff seats and cages and gives the cave experience; two fast taps buy a seat only once", async () => {
		const { town, caves, cave, saved } = await openCave({ buildCave: { caves: { [CAVE]: { level: 3 } } } });
		const twice = [caves.UnlockStaff(CAVE, 1), caves.UnlockStaff(CAVE, 1)];
		expect(await Promise.all(twice)).toEqual([true, false]);
		// The price of 500 leaves 9500 of 10000 gold and becomes experience. The null is a bought
		// seat without a worker.
		expect([saved.staffs, saved.exp, town.save.global.itemDict[GOLD]]).toEqual([[CATCHER, null], 500, 9500]);

		const cages = [caves.UnlockMonster(CAVE, 0), caves.UnlockMonster(CAVE, 0), caves.UnlockMonster(CAVE, 0)];
		expect(await Promise.all(cages)).toEqual([true, true, false]);
		expect([saved.monsterCounts[0].length, cave.lvInfo.exp]).toEqual([5, 2000]);
	});

	test("is not needed for a staff seat with the price 0", async () => {
		const { town, cave, saved } = await openCave();
		cave.buildConfig.worker_pos_cost[1] = 0;
		// The seat keeps its own copy of the price, so changing the configuration alone would not
		// reach it.
		cave.staffs[1].unlockPropCount = 0;
		// This is exactly enough to go from level 1 to level 3, where the free seat opens without
		// a call to `UnlockStaff`.
		await cave.AddExp(400 + 850);
		await town.step();
		expect([cave.lvInfo.lv, cave.staffs[1].state, saved.staffs]).toEqual([
			3,
			EnumStoreStaffSlotState.eUnlock,
			[CATCHER, null],
		]);
	});
});

test("the pointing hand shows a free cage for the monsters of a task", async () => {
	const { caves, cave } = await openCave();
	const pointed = () => cave.monsters[0].findIndex(({ isShowGuide }) => isShowGuide);
	// The search looks only in the cave chosen here. Without it, the result would be undefined for
	// every type.
	caves.SetBuildId(CAVE);
	expect([caves.FindAttachFirstCanProduct(2, true), pointed()], "no worker catches this type").toEqual([undefined, -1]);
	expect([caves.FindAttachFirstCanProduct(1, true), pointed()]).toEqual([true, 0]);
	// The array is evaluated from left to right, so `pointed()` sees the effect of the call before
	// it.
	expect([caves.FindAttachFirstCanProduct(1, false), pointed()]).toEqual([true, -1]);
});

test("each ordered batch counts for the tasks", async () => {
	const { caves } = await openCave();
	const { M_Task } = await import("./M_Task");
	const count = vi.spyOn(M_Task.prototype, "UpdateTaskValue");
	await caves.AddMonster(CAVE, 0, false);
	// The task counts 1 for the batch, not 2 for its monsters, and does so at the order, before
	// anything is caught.
	expect(count).toHaveBeenCalledWith(1, EnumTaskType.eCatchMonster, MONSTER);
	vi.restoreAllMocks();
});
