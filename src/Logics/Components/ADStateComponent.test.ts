/*
 * Checks the symbols and taps of the reward button in an open window of a test town. The town, the
 * button and the two spies are created once and shared, while `beforeEach` resets the item counts,
 * the callback, the ad symbol and the recorded calls. A price set with `SetCost` is not reset, so
 * the test that sets one comes last.
 */
import { AD_CARD, GOLD } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { beforeAll, beforeEach, describe, expect, type Mock, test, vi } from "vitest";
import { Node } from "@/Engine/Scene/Node";
import type { ADStateComponent } from "./ADStateComponent";

let town: Town;
let ad: ADStateComponent;
let itemCounts: Record<number, number>;
/** Replaces the request for the reward. Takes no ad card, unlike the real request. */
let requestReward: Mock<(event?: unknown) => void>;
let watch: ReturnType<typeof vi.spyOn>;
let reportTap: ReturnType<typeof vi.spyOn>;

beforeAll(async () => {
	town = await newTown();
	({ ADStateComponent_sure: ad } = await town.open("WinAdGold", 50));
	itemCounts = town.save.global.itemDict;
	const { Managers } = await import("../Managers/Managers");
	// The spies only record calls. `WatchAd` still runs, and a tap without an ad card gets its
	// reward through it.
	watch = vi.spyOn(Managers.ADMgr, "WatchAd");
	reportTap = vi.spyOn(Managers.SDKReportMgr, "ReportAdButtonClick");
});

beforeEach(() => {
	// The counts must change before `IsShowAd` is set, because its setter picks the symbols from
	// the current number of cards.
	Object.assign(itemCounts, { [GOLD]: 50, [AD_CARD]: 0 });
	ad.adEndCallback = requestReward = vi.fn();
	ad.IsShowAd = true;
	watch.mockClear();
	reportTap.mockClear();
});

const icons = () => [ad.nd_ad?.active, ad.nd_item?.active];

test("shows the symbol of an ad, of an ad card if the player has one, or none", async () => {
	expect(icons()).toEqual([true, false]);
	const { EnumHttpUrl } = await import("@/Datas/TableConfig");
	await town.request(EnumHttpUrl.eWatchAd);
	await town.step();
	expect(icons()).toEqual([false, true]);
	ad.IsShowAd = false;
	expect(icons()).toEqual([false, false]);
});

describe("a tap", () => {
	test.each([
		{ why: "without an ad card starts a video and reports the tap", cards: 0, isShown: true, watches: 1, reports: 1 },
		{
			why: "without an ad card starts a video, but reports nothing if the ad symbol is hidden",
			cards: 0,
			isShown: false,
			watches: 1,
			reports: 0,
		},
		{ why: "with an ad card gives the reward without a video", cards: 1, isShown: true, watches: 0, reports: 0 },
	])("$why", async ({ cards, isShown, watches, reports }) => {
		itemCounts[AD_CARD] = cards;
		ad.IsShowAd = isShown;
		await town.tap(ad.btn_ad.node);
		expect([watch.mock.calls.length, reportTap.mock.calls.length]).toEqual([watches, reports]);
		// One call without arguments. Only the path for a price in another item passes the tap
		// event on.
		expect(requestReward.mock.calls).toEqual([[]]);
	});

	test("gives the reward that was offered at the time of the tap, even if the button has changed since", async () => {
		// Holds the video back, so that the test can deliver its result by hand after the callback
		// has been replaced.
		watch.mockImplementationOnce(() => {});
		await town.tap(ad.btn_ad.node);
		const other = vi.fn();
		ad.adEndCallback = other;
		watch.mock.calls[0][0].onResultCallbackEvent();
		expect([requestReward.mock.calls.length, other.mock.calls.length]).toEqual([1, 0]);
	});

	test("followed by a quick second tap uses only one card", async () => {
		itemCounts[AD_CARD] = 2;
		// Not awaited, so that the second tap falls within the pause. The mock takes no card, so
		// only the pause can stop that tap.
		town.tap(ad.btn_ad.node);
		await town.tap(ad.btn_ad.node);
		expect(requestReward).toHaveBeenCalledOnce();
	});

	test("on a price in gold calls the callback without a video", async () => {
		const price = new Node("price");
		ad.nd_gold = price;
		ad.SetCost([AD_CARD, 1]);
		expect([price.active, ...icons()]).toEqual([false, true, false]);

		// The player has only 50 gold, but the callback still runs, because checking the payment
		// is left to it.
		ad.SetCost([GOLD, 100]);
		expect([price.active, ...icons()]).toEqual([true, false, false]);
		await town.tap(ad.btn_ad.node);
		expect([requestReward.mock.calls.length, requestReward.mock.calls[0].length, watch.mock.calls.length]).toEqual([
			1, 1, 0,
		]);
	});
});
