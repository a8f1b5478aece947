/*
 * Checks the player's items, level and power in a town that `newTown` builds for each test, in
 * some cases from a partial save. The tests send requests or edit the save directly, then compare
 * results, labels or the events collected by `recordEvents`. Events sent with `Emit` wait for the
 * next frame, so `town.step()` must run before a test expects them.
 */
import { DIAMOND, FAME, GOLD, POWER } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { SavePart } from "@tests/Town";
import { HOUR } from "@tests/times";
import { describe, expect, test } from "vitest";
import { EnumHttpUrl } from "@/Datas/TableConfig";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemEvent } from "@/Logics/Defines/EnumItemEvent";

const ITEM_CHANGE = EnumItemEvent.eItemChange;
const { ePlayerLevelChange } = EnumGlobalEvent;

describe("a change of items", () => {
	test("sends one event for each item immediately, and one event for all items in the next frame", async () => {
		const town = await newTown();
		// Let a request and a frame pass before recording, so that a general event still waiting
		// cannot enter `heard`.
		await town.request(EnumHttpUrl.eSetting);
		await town.step();
		const heard = town.recordEvents(ITEM_CHANGE, ITEM_CHANGE + GOLD, ITEM_CHANGE + FAME, ITEM_CHANGE + DIAMOND);
		const reward = { rewardData: { [GOLD]: 100, [FAME]: 20 }, isDouble: false };
		await town.request(EnumHttpUrl.eGetOfflineReward, reward);
		// `splice(0)` also empties `heard`, so the next check sees only later events. Diamonds are
		// missing because their count did not change.
		expect(heard.splice(0)).toEqual([
			[ITEM_CHANGE + GOLD, false, 100],
			[ITEM_CHANGE + FAME, false, 20],
		]);
		await town.request(EnumHttpUrl.eAdGold, 1);
		await town.step();
		// Both requests changed items within one frame, yet the general event arrives once, after
		// the immediate one for gold.
		expect(heard).toEqual([[ITEM_CHANGE + GOLD, false, 1], [ITEM_CHANGE]]);
	});

	test("is shown by all labels after UpdateMoney, which sends one event for gold and one for diamonds", async () => {
		const town = await newTown();
		const heard = town.recordEvents(ITEM_CHANGE + GOLD, ITEM_CHANGE + DIAMOND);
		town.control.UpdateMoney();
		town.control.UpdateMoney();
		await town.step();
		expect(heard).toEqual([
			[ITEM_CHANGE + GOLD, true],
			[ITEM_CHANGE + DIAMOND, true],
		]);
	});
});

test("the player can level up until the last level", async () => {
	// Level 99 is one below the last: the first call reaches 100, the second fails and sends no
	// event.
	const town = await newTown({ save: { global: { playerLevel: 99 } } });
	const { player, control } = town;
	const heard = town.recordEvents(ePlayerLevelChange);
	expect((await player.LevelUp()).IsSuccess).toBe(true);
	await town.step();
	expect((await player.LevelUp()).IsSuccess).toBe(false);
	await town.step();
	expect([heard, player.Lv.lv, player.isMaxLevel]).toEqual([[[ePlayerLevelChange, 100]], 100, true]);
	expect(control.GetLvReward().length).toBeGreaterThan(0);
});

describe("power", () => {
	// One point takes 600,000 ms. After 540,001 ms, 59,999 ms remain, which the label rounds down
	// to 00:59.
	test.each([
		{ passed: 540_001, text: "(00:59)" },
		{ passed: 0, text: "(10:00)" },
		{ passed: 600_000, text: "(00:00)" },
		{ passed: -HOUR, text: "(10:00)" }, // the device clock was set back
	])("grows by one point in ten minutes: after $passed ms the label shows $text", async ({ passed, text }) => {
		const town = await newTown();
		const { global } = town.save;
		expect(town.control.GetPowerTimeStr()).toBe("");
		global.itemDict[POWER] = 5;
		const { NetData } = await import("@/Logics/Managers/NetManager/NetData");
		global.lastPowerTime = NetData.TimeStamp - passed;
		expect(town.control.GetPowerTimeStr()).toBe(text);
		// For `-HOUR`, `lastPowerTime` starts an hour ahead, and reading the label must pull it
		// back.
		expect(global.lastPowerTime).toBeLessThanOrEqual(NetData.TimeStamp);
		await town.step();
		expect(town.player.Power).toBe(passed === 600_000 ? 6 : 5);
	});

	/** The town has room for eight heroes, and one point of power calls three. */
	test.each([
		{ heroes: 3, power: 5, answer: ["2点", "6"] },
		{ heroes: 3, power: 1, answer: ["所有", "3"] },
		{ heroes: 8, power: 5, answer: ["0点", "0"] },
	])(
		"$heroes heroes are in the town, $power points are left: the window for filling the town shows the cost and the new heroes $answer",
		async ({ heroes, power, answer }) => {
			const { control, save } = await newTown();
			save.global.itemDict[POWER] = power;
			for (let uid = 1; uid <= heroes; uid++) save.hero.heroDic[uid] = {} as never;
			// With 3 heroes, 5 places are free, so the cost rounds up to 2 points, which call 6. A
			// single point is spent entirely and calls 3.
			expect(control.GetOneFindeNumber()).toEqual(answer);
		},
	);
});

test.each([
	{ item: GOLD, level: 1, offer: { count: 4000, RateStr: "10%概率10倍暴击", des: "金币" } },
	{ item: GOLD, level: 50, offer: { count: 15_000 } },
	{ item: DIAMOND, level: 1, offer: { count: 20, des: "元宝" } },
	{ item: 22, level: 1, offer: { count: 15, percent: 0, rate: 0, des: "" } },
	{ item: 99, level: 1, offer: { count: 0 } },
])("an ad offers $offer.count of item $item at level $level", async ({ item, level, offer }) => {
	const save: SavePart = { global: { playerLevel: level } };
	// `toMatchObject` compares only the listed fields. The unknown item 99 yields a count of 0
	// instead of an error.
	expect((await newTown({ save })).player.GetCoinAdConfig(item)).toMatchObject(offer);
});
