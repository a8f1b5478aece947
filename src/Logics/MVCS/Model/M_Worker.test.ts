/*
 * These tests run the worker model in a town that newTown builds, optionally from partial save
 * data. They call the model's methods, then compare its in-memory workers, the skill totals and
 * the save data. The cases cover a new player's workers, building and town bonuses, raising and
 * resetting a skill, and the ways to hire.
 */
import { AD_CARD, ALCHEMIST, DIAMOND, GOLD, TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { describe, expect, test } from "vitest";
import { EnumWorkerSkillType } from "@/Datas/TableConfig";

const TIENIU = 3;
const { eCreateSpeed, eItemPrice } = EnumWorkerSkillType;

/** Returns save data with hired workers of level 1. `buildings` contains their buildings, by worker id. */
function hired(buildings: Record<number, number>) {
	const worker = (storeId: number) => ({ lv: 1, exp: 0, storeId, skillLvs: Array(3).fill([1, 0]) });
	const workers = Object.fromEntries(Object.entries(buildings).map(([id, storeId]) => [id, worker(storeId)]));
	const staffsOf = (storeId: number) =>
		Object.keys(buildings)
			.map(Number)
			.filter((id) => buildings[id] === storeId);
	// An assignment is saved twice, as the worker's storeId and in the building's staffs, and the
	// two must agree. Only the tavern's staffs are filled here, so start workers in the tavern or
	// with 0, which means no building.
	return { workersInfo: { workers }, buildStore: { stores: { [TAVERN]: { staffs: staffsOf(TAVERN) } } } };
}

test("a new player has two workers, and all others can be hired", async () => {
	const { workers } = await newTown();
	expect(Object.keys(workers.ownWorkers)).toEqual(["1", "2"]);
	// InitWorker puts each table row in one of the two lists, so 192 rows minus 2 hired workers
	// leave 190. A new row in the table changes this number.
	expect(Object.keys(workers.unLockWorkerInfo)).toHaveLength(190);
	expect(workers.unLockWorkerInfo[TIENIU]).toMatchObject({ isLock: false, hasReward: false, LvStr: "" });
});

describe("skills", () => {
	/** Worker 5 speeds up the building by 5 %, worker 9 by 8 %. Worker 12 raises all prices by 1 %. */
	test("of a worker count in the worker's building, and move with the worker", async () => {
		const { workers, skills } = await newTown({ save: hired({ 5: TAVERN, 9: TAVERN, 12: 0 }) });
		const speeds = () => [TAVERN, ALCHEMIST].map((id) => skills.GetWorkerSkillVal(eCreateSpeed, id));
		expect(speeds()).toEqual([1.13, 1]);
		expect(skills.GetWorkerSkillVal(eItemPrice, ALCHEMIST)).toBe(1.01);

		// Worker 12 replaces worker 9, whose storeId becomes 0. The 8 % goes and 12 adds no speed,
		// so 1.13 falls to 1.05.
		await workers.WorkerWork(TAVERN, 12, 9);
		expect(speeds()).toEqual([1.05, 1]);
		await workers.WorkerWork(ALCHEMIST, 5);
		expect(speeds()).toEqual([1, 1.05]);
	});

	test("that are raised increase the product's price and the worker's level", async () => {
		const town = await newTown({ save: { ...hired({ 1: TAVERN }), global: { itemDict: { 21: 12 + 16 } } } });
		const worker = town.workers.ownWorkers[1];
		expect([worker.Product?.Price, worker.skills[0].CanLevleUp, worker.LvStr]).toEqual([20, false, "Lv.1"]);
		await town.workers.WorkerSkillLevel(1, 0);
		await town.workers.WorkerSkillLevel(1, 0);
		// Experience: 10 + 12 from the skill, minus 20 for the worker's new level. Price: 20 plus 30 %.
		expect([worker.Product?.Price, worker.LvStr, worker.lv?.exp]).toEqual([26, "Lv.2", 2]);

		await town.workers.WorkerReset(1);
		// The reset gives back what both raises cost, so the count of item 21 is 28 again, as at
		// the start.
		expect([worker.Product?.Price, worker.LvStr, town.save.global.itemDict[21]]).toEqual([20, "Lv.1", 28]);
	});
});

describe("hiring", () => {
	test.each([
		{ why: "for gold", id: TIENIU, isAd: false, has: { [GOLD]: 3000 }, isHired: true },
		{ why: "for an ad", id: TIENIU, isAd: true, has: { [AD_CARD]: 1 }, isHired: true },
		{ why: "without enough gold", id: TIENIU, isAd: false, has: { [GOLD]: 2999 }, isHired: false },
		{ why: "who is already hired", id: 1, isAd: false, has: { [GOLD]: 3000 }, isHired: false },
	])("hiring a worker $why succeeds: $isHired", async ({ id, isAd, has, isHired }) => {
		const { workers, save } = await newTown({ save: { global: { itemDict: has } } });
		expect(await workers.BuyWorker(id, isAd)).toBe(isHired);
		// The row with id 1 also checks TIENIU, who must stay unhired when the purchase is
		// refused.
		expect(TIENIU in workers.ownWorkers).toBe(isHired);
		expect(TIENIU in workers.unLockWorkerInfo).toBe(!isHired);
		// A purchase for gold uses up all 3000. The ad row sets no gold, so the 200 of a new town
		// must remain.
		expect(save.global.itemDict[GOLD]).toBe(isHired && !isAd ? 0 : (has[GOLD] ?? 200));
	});

	test("with a worker card: the worker is hired in the request that gives the card", async () => {
		const town = await newTown();
		const { Server_Global } = await import("@/Logics/Managers/NetManager/ServerLogic/Server_Global");
		Server_Global.AddItem(3000 + TIENIU, 1);
		// The card alone moves the worker to ownWorkers; hasReward stays true until RecivedReward
		// clears it.
		expect(town.workers.ownWorkers[TIENIU]).toMatchObject({ isLock: true, hasReward: true, LvStr: "Lv.1" });
		await town.workers.RecivedReward(TIENIU);
		expect([town.workers.ownWorkers[TIENIU].hasReward, town.save.global.itemDict[DIAMOND]]).toEqual([false, 22]);
	});
});
