/*
 * Tests the requests about workers from hiring to reset, by sending them to a simulated town and
 * comparing the answer and the save data. Before each test a new town replaces the shared one, and
 * the first request gives it the free workers 1 and 2. The small helpers read the shared town when
 * they are called, so they follow this replacement. Most tests first write item counts or worker
 * records straight into the save, then send the request.
 */
import { AD_CARD, DIAMOND, GOLD } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { beforeEach, describe, expect, test } from "vitest";
import { EnumHttpUrl } from "@/Datas/TableConfig";

/**
 * Ids of three tavern workers. The first is free, the second costs 3000 gold or an ad card, and the third costs 160
 * diamonds.
 */
const [AFU, TIENIU, JIUWENG] = [1, 3, 13];
/** Id of the jade tokens for skill upgrades. Only workers of the lowest quality use this kind. */
const JADE = 21;

let town: Town;
const worker = (id: number) => town.save.workersInfo.workers[id];
/**
 * An item without an entry counts as 0.
 */
const held = (item: number) => town.save.global.itemDict[item] ?? 0;
/**
 * Sets the counts instead of adding to them, so a test knows exactly what the player holds.
 */
const give = (items: Record<number, number>) => Object.assign(town.save.global.itemDict, items);

beforeEach(async () => {
	town = await newTown();
	await town.request(EnumHttpUrl.eWorkerInit);
});

test("a new player gets the two workers who cost nothing, and only once", async () => {
	const fresh = { hasReward: true, storeId: 0, lv: 1, exp: 0, skillLvs: [[1, 0]] };
	expect(town.save.workersInfo.workers).toEqual({ 1: fresh, 2: fresh });

	// Marks the record. If the second request created the worker again, the level would be back at
	// 1.
	worker(AFU).lv = 7;
	expect((await town.request(EnumHttpUrl.eWorkerInit)).IsSuccess).toBe(true);
	expect(worker(AFU).lv).toBe(7);
});

describe("hiring", () => {
	test.each([
		{ why: "costs the price in gold", id: TIENIU, isAd: false, has: { [GOLD]: 3000 }, left: { [GOLD]: 0 } },
		{
			why: "costs an ad card after an ad",
			id: TIENIU,
			isAd: true,
			has: { [GOLD]: 5, [AD_CARD]: 1 },
			left: { [GOLD]: 5, [AD_CARD]: 0 },
		},
		{
			why: "is refused without enough gold",
			id: TIENIU,
			isAd: false,
			has: { [GOLD]: 2999 },
			left: { [GOLD]: 2999 },
			error: "货币不足",
		},
		{
			why: "is refused if the worker is already hired",
			id: AFU,
			isAd: false,
			has: { [GOLD]: 9 },
			left: { [GOLD]: 9 },
			error: "已拥有该职员",
		},
		{ why: "is refused if there is no such worker", id: 999, isAd: false, has: {}, left: {}, error: "不存在该职员" },
	])("$why", async ({ id, isAd, has, left, error }) => {
		give(has);
		const result = await town.request(EnumHttpUrl.eWorkerBuy, { id, isAd });
		expect(result).toMatchObject(error ? { IsSuccess: false, error } : { IsSuccess: true });
		// Compares only the items that the case lists.
		expect(town.save.global.itemDict).toMatchObject(left);
		// Looks at the same worker in all cases. He may be hired only where no error is expected,
		// so a refusal for another id must not hire him either.
		expect(Boolean(worker(TIENIU))).toBe(!error);
	});
});

describe("raising a skill", () => {
	test.each([
		// The skill costs 12 tokens and gives 10 experience. The worker reaches level 2 with 20 experience.
		{ why: "gives experience", before: { lv: 1, exp: 0 }, after: { lv: 1, exp: 10 }, diamonds: 0 },
		{ why: "can raise the worker's level", before: { lv: 1, exp: 10 }, after: { lv: 2, exp: 0 }, diamonds: 0 },
		{ why: "raises the worker by only one level", before: { lv: 1, exp: 70 }, after: { lv: 2, exp: 60 }, diamonds: 0 },
		{ why: "gives diamonds at some levels", before: { lv: 10, exp: 0 }, after: { lv: 10, exp: 10 }, diamonds: 1 },
		{
			why: "keeps a worker at the last level",
			before: { lv: 60, exp: 490 },
			after: { lv: 60, exp: 500 },
			diamonds: 1,
		},
	])("$why", async ({ before, after, diamonds }) => {
		// Exactly the price of one raise, so no token may be left afterwards.
		give({ [JADE]: 12, [DIAMOND]: 0 });
		Object.assign(worker(AFU), before);
		// The answer has no reward list if the level gives no diamonds, hence the empty default.
		const { RewardList = [] } = await town.request(EnumHttpUrl.eWorkerSkillUpLevel, { id: AFU, index: 0 });
		// The experience left over is kept: 70 + 10 = 80, minus the 20 for level 2, leaves 60. At
		// level 60 there is no next level, so 490 + 10 stays at 500.
		expect(worker(AFU)).toMatchObject({ ...after, skillLvs: [[2, 0]] });
		expect(RewardList.map(({ id, count }) => [id, count])).toEqual(diamonds ? [[DIAMOND, diamonds]] : []);
		expect([held(JADE), held(DIAMOND)]).toEqual([0, diamonds]);
	});

	test.each([
		{ why: "there are too few tokens", id: AFU, index: 0, level: 1, tokens: 11 },
		{ why: "there is no such skill", id: AFU, index: 5, level: 1, tokens: 9999 },
		{ why: "there is no higher level", id: AFU, index: 0, level: 100, tokens: 9999 },
		{ why: "the worker isn't hired", id: TIENIU, index: 0, level: 1, tokens: 9999 },
	])("is refused when $why", async ({ id, index, level, tokens }) => {
		give({ [JADE]: tokens });
		// Prepares the hired worker even if the request names another one, so that the last check
		// can show that nothing changed.
		worker(AFU).skillLvs = [[level, 0]];
		expect((await town.request(EnumHttpUrl.eWorkerSkillUpLevel, { id, index })).IsSuccess).toBe(false);
		// A refusal must take no tokens and leave the skill as it was.
		expect([held(JADE), worker(AFU).skillLvs]).toEqual([tokens, [[level, 0]]]);
	});
});

describe("a reset", () => {
	test("gives back the price of all skills, and the worker starts again at level 1", async () => {
		// The diamonds are the exact price of this worker. Item 24 is what his skills cost, and it
		// starts at 0 so that the refund can be read directly.
		give({ [DIAMOND]: 160, 24: 0 });
		await town.request(EnumHttpUrl.eWorkerBuy, { id: JIUWENG, isAd: false });
		// Changes the fields that a reset must restore. A level above 1 is also needed, because a
		// worker at level 1 without experience is refused.
		Object.assign(worker(JIUWENG), {
			lv: 2,
			storeId: 1,
			hasReward: false,
			skillLvs: [
				[3, 0],
				[2, 0],
				[1, 0],
			],
		});

		const { RewardList = [] } = await town.request(EnumHttpUrl.eWorkerReset, JIUWENG);
		// The skill at level 3 had cost 5 + 7, the one at level 2 had cost 5, and the one at level
		// 1 nothing: 17 in total.
		expect(RewardList.map(({ id, count }) => [id, count])).toEqual([[24, 5 + 7 + 5]]);
		expect(held(24)).toBe(17);
		expect(worker(JIUWENG)).toEqual({
			hasReward: true,
			storeId: 0,
			lv: 1,
			exp: 0,
			skillLvs: [
				[1, 0],
				[1, 0],
				[1, 0],
			],
		});
		// The worker is now at level 1 without experience, so a second reset has nothing to do.
		expect(await town.request(EnumHttpUrl.eWorkerReset, JIUWENG)).toEqual({ IsSuccess: false, error: "不需要重置" });
	});
});

describe("work", () => {
	test("a worker can replace another worker", async () => {
		worker(AFU).storeId = 1;
		// The replaced worker is freed and the new one takes over building 1 in the same request.
		await town.request(EnumHttpUrl.eWorkerWork, { workerId: 2, buildId: 1, beforId: AFU });
		expect([worker(AFU).storeId, worker(2).storeId]).toEqual([0, 1]);
	});

	test("a worker without a staff seat is free after a restart", async () => {
		const workers = { [AFU]: { lv: 1, storeId: 1, skillLvs: [[1, 0]] as [number, number][] } };
		// Starts a second town from this save, so the result is read from its own save and not
		// through the helper, which still reads the first town.
		const { save } = await newTown({ save: { workersInfo: { workers } } });
		expect(save.workersInfo.workers[AFU].storeId).toBe(0);
	});

	test.each([
		{ workerId: TIENIU, beforId: AFU },
		{ workerId: 2, beforId: TIENIU },
	])(
		"worker $workerId cannot replace worker $beforId, because one of them is not hired",
		async ({ workerId, beforId }) => {
			// Gives the refused request something to damage: the worker must keep this workplace,
			// and worker 2 must stay free.
			worker(AFU).storeId = 1;
			expect((await town.request(EnumHttpUrl.eWorkerWork, { workerId, buildId: 1, beforId })).IsSuccess).toBe(false);
			expect([worker(AFU).storeId, worker(2).storeId]).toEqual([1, 0]);
		},
	);
});

test("the reward for hiring is given once", async () => {
	give({ [DIAMOND]: 0 });
	expect(await town.request(EnumHttpUrl.eWorkerGetReward, AFU)).toMatchObject({ IsSuccess: true });
	expect(await town.request(EnumHttpUrl.eWorkerGetReward, AFU)).toEqual({ IsSuccess: false, error: "不能重复领取" });
	expect((await town.request(EnumHttpUrl.eWorkerGetReward, TIENIU)).IsSuccess).toBe(false);
	// Only the first of the three requests paid out, so the count is that of one reward.
	expect(held(DIAMOND)).toBe(2);
});

test.each([
	{ workerId: AFU, fragments: 20 },
	{ workerId: JIUWENG, fragments: 8 },
])("an ad brings $fragments fragments of worker $workerId", async ({ workerId, fragments }) => {
	// Two cards, so that the test can tell one card spent from all cards spent.
	give({ [AD_CARD]: 2 });
	const { RewardList = [] } = await town.request(EnumHttpUrl.eWorkerExchangePoint, { workerId, count: 1 });
	// The fragments of a worker have the id 4000 + worker id, for example 4013 for worker 13.
	expect(RewardList.map(({ id, count }) => [id, count])).toEqual([[4000 + workerId, fragments]]);
	expect([held(4000 + workerId), held(AD_CARD)]).toEqual([fragments, 1]);
});
