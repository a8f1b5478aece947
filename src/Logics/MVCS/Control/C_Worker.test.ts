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

/** Hired workers by id: their level and where they work. */
function hired(people: Record<number, [lv: number, storeId: number]>) {
	const worker = ([lv, storeId]: [number, number]) => ({ lv, exp: 0, storeId, skillLvs: Array(3).fill([1, 0]) });
	const workers = Object.fromEntries(Object.entries(people).map(([id, person]) => [id, worker(person)]));
	return { workersInfo: { workers } };
}

/** In the tavern workers 2, 6, 10 and 14 are for the second seat. */
test("for a seat one can choose who is there, who is free, and who could be hired", async () => {
	const { control } = await openTown(hired({ 1: [9, 0], 2: [1, 0], 6: [1, TAVERN], 10: [3, 0] }));
	expect(control.GetAllWorkerByBuildId(TAVERN, 6, 1).map(({ id }) => id)).toEqual([6, 10, 2, 14]);
	expect(control.GetHasWorker().map(({ id }) => id)).toEqual([1, 10, 6, 2]);
});

test("only those can be hired for whom the building is good enough", async () => {
	const { control } = await openTown(openTavern(4));
	// Levels 3 and 4 of the tavern bring workers 9 and 6.
	expect(control.GetNotWorker().map(({ id }) => id)).toEqual([5, 6, 9]);
});

/** Jade for a skill of worker 1; 30 fragments for worker 7, who comes at level 7 of the tavern. */
test.each([
	{ why: "the system is locked", playerLevel: 1, has: { 21: 12, 4007: 30 }, points: [0, 0, 0] },
	{ why: "a skill can be raised", playerLevel: 9, has: { 21: 12 }, points: [1, 1, 0] },
	{ why: "somebody can be hired", playerLevel: 9, has: { 4007: 30 }, points: [1, 0, 1] },
	{ why: "there is nothing to do", playerLevel: 9, has: {}, points: [0, 0, 0] },
])("the red points when $why", async ({ playerLevel, has, points }) => {
	const { control } = await openTown({ ...openTavern(7), global: { playerLevel, itemDict: has } });
	const { RedPointManager } = await import("@/Logics/Managers/RedPointManager/RedPointManager");
	expect(control.CheckHasReward()).toBe(points[0] > 0);
	const keys = ["Worker_red", "Worker_red.has", "Worker_red.unlock"];
	expect(keys.map((key) => RedPointManager.GetRedPointValue(key))).toEqual(points);
});
