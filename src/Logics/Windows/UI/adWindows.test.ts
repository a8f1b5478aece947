/*
 * Tests the windows that offer a reward for an ad, and the reports about visible ad buttons. One
 * town serves all tests, and `items` is the item dictionary of its save, so payments can be read
 * there directly. Diamonds, gold and ad cards go back to 0 before each test, but the player's
 * level and other items carry over.
 */
import { AD_CARD, DIAMOND, GOLD } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { beforeAll, beforeEach, describe, expect, test, vi } from "vitest";
import { EnumAdType } from "@/Datas/TableConfig";

const JADE = 21;

let town: Town;
let items: Record<number, number>;

beforeAll(async () => {
	town = await newTown();
	items = town.save.global.itemDict;
});

beforeEach(() => {
	// Changes the dictionary in place. A new object would separate `items` from the save.
	Object.assign(items, { [DIAMOND]: 0, [GOLD]: 0, [AD_CARD]: 0 });
});

describe("the ad offer for missing gold", () => {
	// The reward depends on the level and not on the missing amount: at level 1, both 50 and
	// 100,000 missing give 3600.
	test.each([
		{ level: 1, missing: 50, gold: 3600 },
		{ level: 1, missing: 100_000, gold: 3600 },
		{ level: 20, missing: 50, gold: 18_000 },
	])("player level $level, $missing gold missing: the ad gives $gold", async ({ level, missing, gold }) => {
		town.player.Lv.lv = level;
		const { Label_num, Button_sure } = await town.open("WinAdGold", missing);
		expect(Label_num.text).toBe(`X${gold}`);

		await town.tap(Button_sure.node);
		expect([items[GOLD], items[AD_CARD]]).toEqual([gold, 0]);
		expect(() => town.window("WinAdGold")).toThrow("not open");
	});

	test("an ad card replaces the video, and a second tap gives nothing more", async () => {
		items[AD_CARD] = 1;
		const { Button_sure } = await town.open("WinAdGold", 1);
		// The level is still 20 from the last row of the table above, which gives 18,000.
		const gold = 18_000;
		// Not awaited, so that the second tap comes while the first is still being handled.
		town.tap(Button_sure.node);
		await town.tap(Button_sure.node);
		expect([items[GOLD], items[AD_CARD]]).toEqual([gold, 0]);
	});
});

// `chances` lists the possible payments: the plain amount and the burst, such as 20 * 5 = 100
// diamonds. A null in `words` means that the burst note is hidden.
test.each([
	{ item: DIAMOND, words: ["20", "元宝", "10%概率5倍暴击"], place: EnumAdType.eAd_HudGold, chances: [20, 100] },
	{
		item: GOLD,
		words: ["15000", "金币", "10%概率10倍暴击"],
		place: EnumAdType.eAd_HudCoin,
		chances: [15_000, 150_000],
	},
	{ item: JADE, words: ["20", "", null], place: EnumAdType.eAd_HudCoin, chances: [20] },
])(
	"the ad offer for item $item: the window shows the reward, and an ad pays it",
	async ({ item, words, place, chances }) => {
		town.player.Lv.lv = 20;
		// The jade count isn't reset between tests and may not exist yet, so the payment is
		// measured as a difference.
		const before = items[item] ?? 0;
		const { Managers } = await import("@/Logics/Managers/Managers");
		// The spy has to be in place before the window opens, because opening it sends the report.
		const report = vi.spyOn(Managers.SDKReportMgr, "ReportAdButtonShow");
		const window = await town.open("WinCoinAd", item);
		expect(report.mock.calls).toEqual([[place]]);
		report.mockRestore();
		const { Label_count, Label_info, Label_rate, Node_burst, ADStateComponent_sure, Button_sure } = window;
		expect([Label_count.text, Label_info.text, Node_burst.active ? Label_rate.text : null]).toEqual(words);
		expect(ADStateComponent_sure.ad_type).toBe(place);

		await town.tap(Button_sure.node);
		expect(chances).toContain(items[item] - before);
		expect(() => town.window("WinCoinAd")).toThrow("not open");
	},
);

test("a video pays the offer that the player tapped, even if another offer is open now", async () => {
	const { Managers } = await import("@/Logics/Managers/Managers");
	// The replaced method does nothing, so the video stays unfinished until the test calls the
	// result callback itself.
	const watch = vi.spyOn(Managers.ADMgr, "WatchAd").mockReturnValue();
	const { Button_sure, Button_close } = await town.open("WinCoinAd", DIAMOND);
	await town.tap(Button_sure.node);
	await town.tap(Button_close.node);
	await town.open("WinCoinAd", GOLD);
	watch.mock.lastCall?.[0].onResultCallbackEvent?.(null);
	await town.run(0.5, 0.1);
	// The diamonds may be the plain amount or the burst, so only a payment above 0 is checked. The
	// gold must stay at 0, although the gold offer is the open one.
	expect([items[DIAMOND] > 0, items[GOLD]]).toEqual([true, 0]);
	watch.mockRestore();
});

/** The publisher counts how often ad buttons are shown. Each visible button must be reported once. */
test.each([
	["WinMarket", 0],
	["WinShop", 6],
	["WinTaskBox", 3],
	["WinEnemyList", 0],
] as const)("opening %s reports each visible ad button once (number of buttons: %i)", async (key, count) => {
	const { Managers } = await import("@/Logics/Managers/Managers");
	const report = vi.spyOn(Managers.SDKReportMgr, "ReportAdButtonShow");
	await town.open(key);
	await town.run(0.5, 0.1);
	// The exact count fails both for a missing report and for a repeated one.
	expect(report.mock.calls.length).toBe(count);
	report.mockRestore();
});
