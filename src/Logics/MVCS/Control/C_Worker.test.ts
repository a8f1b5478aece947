import { TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { SavePart } from "@tests/Town";
import { expect, test } from "vitest";

async function openTown(save: SavePart) {
	const town = await newTown({ save });
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { C_Worker } = await import("./C_Worker");
	return { town, control: Get(C_Worker) };
}

const openTavern = (level: number) => ({
	build: { builds: { [TAVERN]: { unlocks: true } } },
	buildStore: { stores: { [TAVERN]: { level } } },
});

/** Returns save data with hired workers. `people` contains their levels and buildings, by worker id. */
function hired(people: Record<number, [lv: number, storeId: number]>) {
	const worker = ([lv, storeId]: [number, number]) => ({ lv, exp: 0, storeId, skillLvs: Array(3).fill([1, 0]) });
	const workers = Object.fromEntries(Object.entries(people).map(([id, person]) => [id, worker(person)]));
	return { workersInfo: { workers } };
}

/** Workers 2, 6, 10 and 14 can work on the second staff seat of the tavern. */
test("the list for a staff seat: first the current worker, then free workers, then workers to hire", async () => {
	const { control } = await openTown(hired({ 1: [9, 0], 2: [1, 0], 6: [1, TAVERN], 10: [3, 0] }));
	expect(control.GetAllWorkerByBuildId(TAVERN, 6, 1).map(({ id }) => id)).toEqual([6, 10, 2, 14]);
	expect(control.GetHasWorker().map(({ id }) => id)).toEqual([1, 10, 6, 2]);
});

test("the list of workers to hire has only workers whose building has the needed level", async () => {
	const { control } = await openTown(openTavern(4));
	// Worker 9 needs level 3 of the tavern, worker 6 needs level 4.
	expect(control.GetNotWorker().map(({ id }) => id)).toEqual([5, 6, 9]);
});

/**
 * Twelve units of item 21 are enough to raise the skill of worker 1. Thirty units of item 4007 are enough to hire
 * worker 7.
 */
test.each([
	{ why: "are hidden while the system is locked", playerLevel: 1, has: { 21: 12, 4007: 30 }, points: [0, 0, 0] },
	{ why: "show that a skill can be raised", playerLevel: 9, has: { 21: 12 }, points: [1, 1, 0] },
	{ why: "show that a worker can be hired", playerLevel: 9, has: { 4007: 30 }, points: [1, 0, 1] },
	{ why: "are hidden if there is nothing to do", playerLevel: 9, has: {}, points: [0, 0, 0] },
])("the red points for workers $why", async ({ playerLevel, has, points }) => {
	const { control } = await openTown({ ...openTavern(7), global: { playerLevel, itemDict: has } });
	const { RedPointManager } = await import("@/Logics/Managers/RedPointManager/RedPointManager");
	expect(control.CheckHasReward()).toBe(points[0] > 0);
	const keys = ["Worker_red", "Worker_red.has", "Worker_red.unlock"];
	expect(keys.map((key) => RedPointManager.GetRedPointValue(key))).toEqual(points);
});
