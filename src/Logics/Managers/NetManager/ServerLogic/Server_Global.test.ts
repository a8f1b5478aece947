/*
 * Tests the player's purse: power that grows with time, items with special effects, rewards for
 * ads and offers, and the level limit. Each test opens a town from a partial save, then calls
 * `Server_Global` directly or sends a request, and reads the result from the town's save. Opening
 * the town already applies the power growth for the time the game was closed, so the saved power
 * and its time must be chosen together.
 */
import { AD_CARD, BADGES, DIAMOND, FAME, GOLD, POWER } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { SavePart, TownOptions } from "@tests/Town";
import { MINUTE } from "@tests/times";
import { describe, expect, test } from "vitest";
import { EnumHttpUrl } from "@/Datas/TableConfig";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";

const NOW = Date.UTC(2027, 4, 1, 12);

async function open(global: SavePart["global"], options: TownOptions = {}) {
	// Parts in `options.save` are added beside `global`, and a `global` in there would replace the
	// first argument. Other options are not passed on.
	const town = await newTown({ now: NOW, save: { global, ...options.save } });
	const { Server_Global } = await import("./Server_Global");
	return { town, purse: town.save.global, Server_Global };
}

/** One point of power grows in ten minutes. The maximum is 20 points, or 40 points with a month card. */
describe("power", () => {
	// `counted` is the time up to which growth has been paid out, and 0 means that nothing is
	// growing because the power is at or above the maximum. For example, 25 minutes give two
	// points and leave 5 minutes over: 10 becomes 12 and the time becomes `NOW - 5 * MINUTE`. From
	// 19, the same two points stop at 20 and the time becomes 0.
	test.each([
		{ why: "a new player starts with the maximum", power: 0, since: 0, after: 20, counted: 0 },
		{ why: "power above the maximum is lost", power: 19, since: NOW - 25 * MINUTE, after: 20, counted: 0 },
		{
			why: "the remaining time is not lost",
			power: 10,
			since: NOW - 25 * MINUTE,
			after: 12,
			counted: NOW - 5 * MINUTE,
		},
		{
			why: "the clock was set back",
			power: 10,
			since: NOW + 99 * MINUTE,
			after: 10,
			counted: NOW,
		},
		{ why: "extra power from an ad stays", power: 23, since: NOW, after: 23, counted: 0 },
		{ why: "a month card raises the maximum", power: 30, since: NOW - 10 * MINUTE, card: 1, after: 31, counted: NOW },
	])("grows while the game is closed: $why", async ({ power, since, card = 0, after, counted }) => {
		const global = { itemDict: { [POWER]: power }, lastPowerTime: since };
		const { purse } = await open(global, { save: { rechargCard: { monthCardTime: card } } });
		expect([purse.itemDict[POWER], purse.lastPowerTime]).toEqual([after, counted]);
	});

	// One point brings up to three heroes, and the town is full at eight. With 5 heroes there, 8 -
	// 5 = 3 places are filled for one point. With none there, eight places would need three
	// points, but two points bring only 2 × 3 = 6.
	test.each([
		{ why: "three selected heroes cost one point", power: 20, heroes: undefined, come: 3, left: 19, counted: NOW },
		{ why: "one point fills three places", power: 20, heroes: 5, come: 3, left: 19, counted: NOW },
		{ why: "too little power for all free places", power: 2, heroes: 0, come: 6, left: 0, counted: 5 },
		{ why: "no hero comes to a full town", power: 20, heroes: 8, come: 0, left: 20, counted: 0 },
		{ why: "no hero comes without power", power: 0, heroes: undefined, come: 0, left: 0, counted: 5 },
	])("calls heroes: $why", async ({ power, heroes, come, left, counted }) => {
		const { purse, Server_Global } = await open({});
		// These values are set after opening, because the start of the game would otherwise let
		// the power grow first. Full power has no running time, so spending a point must start it
		// at `NOW`. Below the maximum, the time 5 must survive, or the progress towards the next
		// point would be lost.
		Object.assign(purse, { itemDict: { [POWER]: power }, lastPowerTime: power === 20 ? 0 : 5 });
		expect(Server_Global.UsePower(heroes)).toBe(come);
		expect([purse.itemDict[POWER], purse.lastPowerTime]).toEqual([left, counted]);
	});
});

describe("the list of items", () => {
	test("changes by an id with a count, by an item or by a list, and never goes below 0", async () => {
		const { town, purse, Server_Global } = await open({ itemDict: { [GOLD]: 10 } });
		Server_Global.AddItem(101, 1.5);
		Server_Global.AddItem({ id: 101, count: 2 });
		Server_Global.ReduceItem([
			{ id: GOLD, count: 11 },
			{ id: 102, count: 1 },
		]);
		// Fractions are kept for ordinary items: 1.5 + 2 = 3.5. Taking 11 from 10 gold stops at 0,
		// and taking an item that the player never had must not create an entry for it.
		expect(purse.itemDict).toMatchObject({ 101: 3.5, [GOLD]: 0 });
		expect(purse.itemDict).not.toHaveProperty("102");
		Server_Global.AddItem(GOLD, Number.NaN);
		expect(purse.itemDict[GOLD]).toBe(0);
		// The list is compared as a whole, so the two reductions above may log only one message
		// together.
		expect(town.console.texts("error")).toEqual(["道具数量为负数!!!!!!", "道具<2>的数量不是数字:NaN"]);
	});

	test("contains only whole numbers of fame", async () => {
		const { purse, Server_Global } = await open({ itemDict: { [FAME]: 1 } });
		// 1 + 2.9 = 3.9 must become 3, so the fraction is dropped and not rounded to the nearest
		// number.
		Server_Global.AddItem(FAME, 2.9);
		expect(purse.itemDict[FAME]).toBe(3);
	});

	test("uses the first card of a worker to hire the worker, and turns the second card into fragments", async () => {
		const { town, purse, Server_Global } = await open({});
		const { BFW } = await import("@/Core/BaseFrameWork/BFW");
		const { TWorker } = await import("@/Datas/TableConfig");
		const hired: unknown[] = [];
		// The listener must be registered before the cards are added, because the event is sent
		// during `AddItem`. Two cards must send it only once.
		BFW.EventMgr.On(EnumGlobalEvent.eGetWorkerReward, (worker) => hired.push(worker));
		Server_Global.AddItem(3005, 2);
		expect(hired).toEqual([5]);
		expect(town.save.workersInfo.workers[5]).toMatchObject({ lv: 1, hasReward: true, storeId: 0 });
		expect(purse.itemDict).toMatchObject({ 3005: 0, 4005: TWorker.getConfig(5)?.debris });
	});

	test("raises the hero statue by one level for each change of the badges", async () => {
		const { town, Server_Global } = await open({});
		const { TAchievementLevelInfo } = await import("@/Datas/TableConfig");
		const [first, second] = [1, 2].map((level) => TAchievementLevelInfo.getConfig(level)?.exp as number);
		// The badges are enough for two levels, but one change raises only one. The first level's
		// cost is taken off and `second` remains. Adding 0 badges is then enough to trigger the
		// next level.
		Server_Global.AddItem(BADGES, first + second);
		expect(town.save.achievement).toMatchObject({ level: 2, exp: second });
		Server_Global.AddItem(BADGES, 0);
		expect(town.save.achievement).toMatchObject({ level: 3, exp: 0 });
	});
});

describe("rewards of ads and offers", () => {
	// Each case starts from this purse, and `paid` names only the entries that differ afterwards.
	// Power starts at 18, so five more points also show that an ad may exceed the maximum of 20.
	const purse = { [DIAMOND]: 0, [GOLD]: 0, [POWER]: 18, [AD_CARD]: 1 };

	// The bonus chances of 100 and 0 percent make the result certain: 5 × 3 = 15 diamonds with the
	// bonus, and 5 without it.
	test.each([
		{ why: "an ad gives five points of power", ask: [EnumHttpUrl.ePowerAd], paid: { [POWER]: 23, [AD_CARD]: 0 } },
		{ why: "an ad gives the offered gold", ask: [EnumHttpUrl.eAdGold, 50], paid: { [GOLD]: 50, [AD_CARD]: 0 } },
		{
			why: "an ad with the bonus gives three times the offer",
			ask: [EnumHttpUrl.eAdCoin, { itemId: DIAMOND, count: 5, percent: 100, rate: 3 }],
			paid: { [DIAMOND]: 15, [AD_CARD]: 0 },
		},
		{
			why: "an ad without the bonus gives the offer once",
			ask: [EnumHttpUrl.eAdCoin, { itemId: DIAMOND, count: 5, percent: 0, rate: 3 }],
			paid: { [DIAMOND]: 5, [AD_CARD]: 0 },
		},
		{
			why: "the sponsor's gift costs nothing",
			ask: [EnumHttpUrl.eSponsorReward, { type: 1, gold: 9 }],
			paid: { [GOLD]: 9 },
		},
		{
			why: "the sponsor's gift for an ad costs an ad card",
			ask: [EnumHttpUrl.eSponsorReward, { type: 2, gold: 9 }],
			paid: { [GOLD]: 9, [AD_CARD]: 0 },
		},
		{
			why: "offline earnings are paid as offered",
			ask: [EnumHttpUrl.eGetOfflineReward, { rewardData: { [GOLD]: 9, [FAME]: 2 }, isDouble: false }],
			paid: { [GOLD]: 9, [FAME]: 2 },
		},
		{
			why: "offline earnings are doubled for an ad card",
			ask: [EnumHttpUrl.eGetOfflineReward, { rewardData: { [GOLD]: 9 }, isDouble: true }],
			paid: { [GOLD]: 18, [AD_CARD]: 0 },
		},
	])("$why", async ({ ask, paid }) => {
		// With `lastPowerTime` at `NOW`, no power grows during opening, so 18 stays 18 unless the
		// reward changes it.
		const { town } = await open({ itemDict: purse, lastPowerTime: NOW, offfilneTimeNum: 60 });
		// The cast gives the different requests one common type for the call. At runtime the
		// argument can also be an object, or be absent.
		const [url, argument] = ask as [EnumHttpUrl.eAdGold, number];
		await town.request(url, argument);
		expect(town.save.global.itemDict).toEqual({ 5: 0, ...purse, ...paid });
		// Only collecting the offline earnings may reset the saved offline time. The other rewards
		// must leave it at 60.
		expect(town.save.global.offfilneTimeNum).toBe(url === (EnumHttpUrl.eGetOfflineReward as number) ? 0 : 60);
	});
});

// The first request goes from 99 to 100, which is still allowed. The second one must fail and
// leave the level at 100.
test("levelling up is refused at the last level", async () => {
	const { town } = await open({ playerLevel: 99 });
	expect(await town.request(EnumHttpUrl.ePlayerlevel)).toMatchObject({ IsSuccess: true });
	expect(await town.request(EnumHttpUrl.ePlayerlevel)).toEqual({ IsSuccess: false });
	expect(town.save.global.playerLevel).toBe(100);
});
