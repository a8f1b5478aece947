import { AD_CARD, GOLD } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { beforeAll, beforeEach, describe, expect, type Mock, test, vi } from "vitest";
import { Node } from "@/Engine/Scene/Node";
import type { ADStateComponent } from "./ADStateComponent";

let town: Town;
let ad: ADStateComponent;
let purse: Record<number, number>;
/** Stands for the request for the reward, but takes no ad card. */
let owner: Mock<(event?: unknown) => void>;
let watch: ReturnType<typeof vi.spyOn>;
let reportTap: ReturnType<typeof vi.spyOn>;

beforeAll(async () => {
	town = await newTown();
	({ ADStateComponent_sure: ad } = await town.open("WinAdGold", 50));
	purse = town.save.global.itemDict;
	const { Managers } = await import("../Managers/Managers");
	watch = vi.spyOn(Managers.ADMgr, "WatchAd");
	reportTap = vi.spyOn(Managers.SDKReportMgr, "ReportAdButtonClick");
});

beforeEach(() => {
	Object.assign(purse, { [GOLD]: 50, [AD_CARD]: 0 });
	ad.adEndCallback = owner = vi.fn();
	ad.IsShowAd = true;
	watch.mockClear();
	reportTap.mockClear();
});

const icons = () => [ad.nd_ad?.active, ad.nd_item?.active];

test("shows the ad, or the ad card that can take its place, or neither", async () => {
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
		{ why: "without a card", cards: 0, isShown: true, watches: 1, reports: 1 },
		{ why: "without a card, on a button that hides the ad", cards: 0, isShown: false, watches: 1, reports: 0 },
		{ why: "with a card", cards: 1, isShown: true, watches: 0, reports: 0 },
	])("$why", async ({ cards, isShown, watches, reports }) => {
		purse[AD_CARD] = cards;
		ad.IsShowAd = isShown;
		await town.tap(ad.btn_ad.node);
		expect([watch.mock.calls.length, reportTap.mock.calls.length]).toEqual([watches, reports]);
		expect(owner.mock.calls).toEqual([[]]);
	});

	test("brings what was offered then, whatever the button is for when the video is over", async () => {
		watch.mockImplementationOnce(() => {});
		await town.tap(ad.btn_ad.node);
		const other = vi.fn();
		ad.adEndCallback = other;
		watch.mock.calls[0][0].onResultCallbackEvent();
		expect([owner.mock.calls.length, other.mock.calls.length]).toEqual([1, 0]);
	});

	test("twice spends one card", async () => {
		purse[AD_CARD] = 2;
		town.tap(ad.btn_ad.node);
		await town.tap(ad.btn_ad.node);
		expect(owner).toHaveBeenCalledOnce();
	});

	test("on another price asks the owner, who knows whether the player can pay", async () => {
		const price = new Node("price");
		ad.nd_gold = price;
		ad.SetCost([AD_CARD, 1]);
		expect([price.active, ...icons()]).toEqual([false, true, false]);

		ad.SetCost([GOLD, 100]);
		expect([price.active, ...icons()]).toEqual([true, false, false]);
		await town.tap(ad.btn_ad.node);
		expect([owner.mock.calls.length, owner.mock.calls[0].length, watch.mock.calls.length]).toEqual([1, 1, 0]);
	});
});
