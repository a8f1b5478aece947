/*
 * Runs the market, the travelling trader, the carriages, the sponsor and the shop as a player
 * would, often with several taps in a row to prove that a purchase or reward happens only once.
 * Each call of playerWith builds a town with its own save, starting at the same fixed time. Tests
 * then tap in the windows, let game time pass, and read gold, diamonds, ad cards and stock from
 * the save. Times in the saves are offsets from NOW, so countdowns can be foretold.
 */
import { AD_CARD, DIAMOND, DROP, GOLD, MARKET, SCALE, TRADER } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { SavePart } from "@tests/Town";
import { HOUR, MINUTE } from "@tests/times";
import { describe, expect, test, vi } from "vitest";
import { EnumNotice } from "@/Datas/TableConfig";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";

const NOW = Date.UTC(2027, 4, 1, 12);

/**
 * Stocks start at 0 unless items says otherwise. The parts in more are spread last, so a part
 * named global or build would replace the whole default part and not merge with it.
 */
function playerWith(items: Record<number, number>, more: SavePart = {}) {
	const builds = { [MARKET]: { unlocks: true }, [TRADER]: { unlocks: true } };
	const itemDict = { [DIAMOND]: 0, [GOLD]: 0, [AD_CARD]: 0, ...items };
	return newTown({ now: NOW, save: { global: { playerLevel: 12, itemDict }, build: { builds }, ...more } });
}

/**
 * Builds the cells of the market from pairs of item id and count. The pair [0, 0] stands for an
 * empty cell, which shows no number.
 */
const grids = (...spoils: [number, number][]) => ({
	gridList: spoils.map(([spoilsTid, spoilsCount]) => ({ spoilsTid, spoilsCount })),
});

describe("the market", () => {
	async function open(items: Record<number, number>, ...spoils: [number, number][]) {
		const town = await playerWith(items, { market: grids(...spoils) });
		const window = await town.open("WinMarket");
		await town.run(0.2, 0.1);
		const { WinMarketGrid } = await import("../Item/WinMarketGrid");
		// Searches the window again on each call, because a purchase adds a cell.
		const cells = () => window.ScrollViewLayout_GridContainer.node.getComponentsInChildren(WinMarketGrid);
		/** Returns the text in each cell: the number of spoils, or the price with a question mark. */
		const look = () =>
			cells()
				.filter(({ node }) => node.isLive)
				.map((cell) => (cell.Node_CanLockContainer.active ? `${cell.Label_UnlockPrice.text}?` : cell.Label_Count.text));
		return { town, cells, look, items: town.save.global.itemDict };
	}

	test("quick taps on a cell buy one cell", async () => {
		// Three cells are owned, and the fourth entry is the offer to buy the next one for 500.
		const { town, cells, look, items } = await open({ [GOLD]: 2000 }, [SCALE, 5], [0, 0], [0, 0]);
		expect(look()).toEqual(["5", "", "", "500?"]);
		const button = cells()[3].ADStateComponent_Unlock.btn_ad.node;
		town.tap(button);
		// The remaining 1500 gold would pay for the next cell at 1000 too, so only the guard
		// against quick taps keeps it at one purchase.
		await town.tap(button);
		expect([items[GOLD], ...look()]).toEqual([1500, "5", "", "", "", "1000?"]);
	});

	test("throws away only the chosen spoils", async () => {
		const { town, cells, look } = await open({}, [SCALE, 5], [SCALE, 4], [DROP, 2]);
		const { Floating_Item_Info_Discarded } = await import("../Floating/Floating_Item_Info_Discarded");
		const { engine } = await import("@/Engine/Running");
		await town.tap(cells()[1].Button_Spoils.node);
		const [menu] = engine.scene.canvas.getComponentsInChildren(Floating_Item_Info_Discarded);
		expect(menu.node.name).toBe(EnumPrefabUrl.Floating_Item_Info_Discarded.split("/").pop());
		town.tap(menu.Button_Delete.node);
		// The second tap must not delete a neighbour: only the 4 disappears, and the 2 moves up
		// into its cell.
		await town.tap(menu.Button_Delete.node);
		expect(look()).toEqual(["5", "2", "", "500?"]);
	});
});

describe("the travelling trader", () => {
	// The market holds 5 + 2 = 7 pieces in two cells. A wish for 6 can be fulfilled, and a wish
	// for 8 lacks exactly one piece.
	const wish = (needCount: number) => ({
		business: { comeInTime: NOW - MINUTE, needSpoils: [{ itemId: SCALE, needCount, rate: 2 }] },
		market: grids([SCALE, 5], [SCALE, 2]),
	});

	test("pays the price in the window, including all bonuses", async () => {
		const town = await playerWith({ [AD_CARD]: 1 }, wish(6));
		const { EnumWorkerSkillType } = await import("@/Datas/TableConfig");
		// Set before the window opens, so that the shown price already contains the bonus and can
		// be compared with the gold paid.
		town.skills.achieveSkill.global[EnumWorkerSkillType.eBusiness] = 0.13;
		const { Label_price1, Label_price2, Label_time, Button_ad } = await town.open("WinBusiness");
		// The trader came one minute ago and 28:59 are left, so a visit lasts about 30 minutes.
		// The price for an ad is 20 times the plain price.
		expect([Label_time.text, Number(Label_price2.text)]).toEqual(["00:28:59", 20 * Number(Label_price1.text)]);
		town.tap(Button_ad.node);
		await town.tap(Button_ad.node);
		await town.run(1, 0.1);
		// The gold started at 0, so a second payment would double this amount.
		expect(town.save.global.itemDict[GOLD]).toBe(Number(Label_price2.text));
		expect(town.save.global.itemDict[AD_CARD]).toBe(0);
		expect(() => town.window("WinBusiness")).toThrow("not open");
	});

	test("can buy as soon as a hero has sold the last missing spoils to the market", async () => {
		const town = await playerWith({}, wish(8));
		const { Button_sell, Label_price1 } = await town.open("WinBusiness");
		const { Server_Market } = await import("@/Logics/Managers/NetManager/ServerLogic/Server_Market");
		// Brings the stock from 7 to the 8 wanted pieces while the window stays open.
		Server_Market.AddSpoils(SCALE, 1);
		// Read after the spoils have arrived, so the difference below comes from the sale alone.
		const gold = town.save.global.itemDict[GOLD];
		await town.tap(Button_sell.node);
		expect(town.save.global.itemDict[GOLD] - gold).toBe(Number(Label_price1.text));
	});

	test("buys nothing while spoils are missing, and leaves after some time", async () => {
		const town = await playerWith({}, wish(8));
		const { Button_sell } = await town.open("WinBusiness");
		await town.tap(Button_sell.node);
		// A refused sale must not take a part of the stock either: the first cell keeps its 5.
		expect(town.save.market.gridList[0].spoilsCount).toBe(5);
		// Covers the 29 minutes that are left, plus 3 seconds. The window must close by itself and
		// the wish must be emptied.
		await town.run(29 * 60 + 3, 1);
		expect(() => town.window("WinBusiness")).toThrow("not open");
		expect(town.save.business).toMatchObject({ comeInTime: 0, needSpoils: [] });
		// About a minute later the trader is back with a new wish.
		await town.run(63, 1);
		expect(town.save.business.needSpoils.length).toBeGreaterThan(0);
	});
});

test("a carriage that comes back while the window is open: drives in, pays once, and gets the next load", async () => {
	const needSpoils = [{ itemId: GOLD, needCount: 2000, hasCount: 0 }];
	// The flag isLock is true for a carriage the player owns; the purchase test further down
	// expects the same value after buying. The carriage returns 3 seconds after the start.
	const carriage = { carriageTid: 1, isLock: true, cityId: 1, finishTime: NOW + 3000, needSpoils };
	const town = await playerWith({}, { postInfo: { postCarriageList: { 1: carriage } } });
	const { ScrollViewLayout_list } = await town.open("WinPost");
	const { WinPostItem } = await import("../Item/post/WinPostItem");
	const [row] = ScrollViewLayout_list.node.getComponentsInChildren(WinPostItem);
	// Sums up the row in one string, for example "stays reward goods": whether the carriage moves,
	// then the parts that can be seen.
	const look = () => {
		const { nd_time, btn_go, btn_reward, nd_layout, anim } = row;
		const shown = { time: nd_time, go: btn_go.node, reward: btn_reward.node, goods: nd_layout };
		const names = Object.entries(shown).filter(([, node]) => node.isLive);
		return [anim.isMove ? "drives" : "stays", ...names.map(([name]) => name)].join(" ");
	};
	const seen: [string, seconds: number][] = [];
	// Looks at the row ten times per second and joins equal looks in a row into one entry with its
	// duration, so two looks of "drives" become ["drives", 0.2].
	const watch = async (seconds: number) => {
		for (let i = 0; i < seconds * 10; i++) {
			const last = seen.at(-1);
			if (last?.[0] === look()) last[1] += 0.1;
			else seen.push([look(), 0.1]);
			await town.step(0.1);
		}
		// Empties seen for the next call. Rounding removes the small errors of adding 0.1 many
		// times.
		return seen.splice(0).map(([name, time]) => [name, Math.round(time * 10) / 10]);
	};

	// Eight seconds cover all three phases: still away, driving in, and waiting with the reward.
	const [away, home, back] = await watch(8);
	expect(away[0]).toBe("stays time");
	// The carriage drives for 2 seconds. The test sees only 1.9 of them, because it first looks after a frame of 0.1
	// seconds.
	expect(home).toEqual(["drives", 1.9]);
	expect(back[0]).toBe("stays reward goods");

	const gold = town.save.global.itemDict[GOLD];
	town.fingers.tap(row.btn_reward.node);
	// The second tap comes in the same frame, before the row can react, and must not pay again.
	town.fingers.tap(row.btn_reward.node);
	await town.step(0.1);
	expect((await watch(2))[0]).toEqual(["drives", 1.1]);
	const { TPostCity } = await import("@/Datas/TableConfig");
	// The second value of the first reward of city 1, the city in the save above, is the expected
	// gold.
	const [[, payment]] = TPostCity.row(1).reward;
	expect([look(), town.save.global.itemDict[GOLD] - gold]).toEqual(["stays go goods", payment]);
});

test("two carriages are back: after the player has taken both rewards, no notice about them is left", async () => {
	const needSpoils = [{ itemId: GOLD, needCount: 2000, hasCount: 0 }];
	const carriage = (carriageTid: number) => ({ carriageTid, isLock: true, cityId: 1, finishTime: NOW - 1, needSpoils });
	const town = await playerWith({}, { postInfo: { postCarriageList: { 1: carriage(1), 2: carriage(2) } } });
	const { Managers } = await import("@/Logics/Managers/Managers");
	const hasNotice = () => Managers.NoticeMgr.CheckRepeat(EnumNotice.ePostBack);
	const { ScrollViewLayout_list, Button_close } = await town.open("WinPost");
	const { WinPostItem } = await import("../Item/post/WinPostItem");
	const [first, second] = ScrollViewLayout_list.node.getComponentsInChildren(WinPostItem);
	// Both carriages are due from the start. Four seconds let them drive in before their rewards
	// are tapped.
	await town.run(4, 0.1);
	await town.tap(first.btn_reward.node);
	// The notice is shared by the carriages, so taking one reward must not remove it yet.
	expect(hasNotice(), "the second carriage is still waiting").toBe(true);
	await town.tap(second.btn_reward.node);
	await town.tap(Button_close.node);
	await town.run(0.5, 0.1);
	expect(hasNotice()).toBe(false);
});

test("buying a carriage with two quick taps does not ask for more diamonds", async () => {
	const town = await playerWith({ [DIAMOND]: 150 });
	const { ScrollViewLayout_list } = await town.open("WinPost");
	const { WinPostItem } = await import("../Item/post/WinPostItem");
	const [, { btn_lock }] = ScrollViewLayout_list.node.getComponentsInChildren(WinPostItem);
	town.tap(btn_lock.node);
	// One carriage costs 100 of the 150 diamonds. If this tap counted as a purchase, the remaining
	// 50 would be too few and the ad window would open.
	await town.tap(btn_lock.node);
	await town.run(1, 0.1);
	expect(town.save.postInfo.postCarriageList[2].isLock).toBe(true);
	expect(town.save.global.itemDict[DIAMOND]).toBe(50);
	expect(() => town.window("WinCoinAd")).toThrow("not open");
});

describe("the sponsor", () => {
	// The sponsor arrives about a minute after the start, so the town first runs a little longer
	// than that.
	async function meet(cards: number) {
		const town = await playerWith({ [AD_CARD]: cards });
		await town.run(61.2, 0.1);
		return { town, window: await town.open("WinSponsor"), items: town.save.global.itemDict };
	}

	test("gives gold once, and comes again after a minute", async () => {
		const { town, window, items } = await meet(1);
		expect([window.Label_num1.text, window.Label_num2.text]).toEqual(["X2000", "X40000"]);
		town.tap(window.Button_sure.node);
		town.tap(window.Button_sure.node);
		// The plain reward has already been taken, so the ad button must neither pay the 40000 nor
		// use up the card.
		await town.tap(window.Button_ad.node);
		await town.run(0.5, 0.1);
		expect([items[GOLD], items[AD_CARD]]).toEqual([2000, 1]);
		expect(() => town.window("WinSponsor")).toThrow("not open");

		// Recording starts after the reward, so only the next visit can appear. It must not come
		// within 58 seconds, but within the 3 seconds after them.
		const came = town.recordEvents(EnumGlobalEvent.eUpdateSponsors);
		await town.run(58, 0.5);
		expect(came).toEqual([]);
		await town.run(3, 0.5);
		expect(came).toEqual([[EnumGlobalEvent.eUpdateSponsors, true]]);
	});

	test("stands on the map, even if the sponsor came before the town opened", async () => {
		const town = await playerWith({});
		await town.run(61.2, 0.1);
		// The scene starts when the sponsor is already there, so the figure cannot wait for the
		// event of the arrival.
		await town.startScene();
		await town.run(0.5, 0.1);
		const { engine } = await import("@/Engine/Running");
		const { NpcSponsors } = await import("@/Logics/Games/MainScene/Npc/NpcSponsors");
		const { C_Sponsor } = await import("@/Logics/MVCS/Control/C_Sponsor");
		const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
		const [figure] = engine.scene.canvas.getComponentsInChildren(NpcSponsors);
		expect(figure.node.isLive).toBe(true);
		await Get(C_Sponsor).RecivedReward(1);
		expect(figure.node.isLive).toBe(false);
	});

	test("stays for ten minutes, even if the device clock is set back", async () => {
		const { town } = await meet(0);
		// Three hours back is far more than the length of a visit; an end measured by the device
		// clock would come hours late.
		town.clock.shift(-3 * HOUR);
		await town.sendToBackground(1000);
		const left = town.recordEvents(EnumGlobalEvent.eUpdateSponsors);
		await town.run(590, 1);
		expect(left).toEqual([]);
		// 590 and 20 seconds together pass the ten minutes, so the departure must be reported
		// exactly once.
		await town.run(20, 1);
		expect(left).toEqual([[EnumGlobalEvent.eUpdateSponsors, false]]);
	});

	test("pays for a watched ad, even if the sponsor's time ended during the ad", async () => {
		const { town, window, items } = await meet(0);
		const { Managers } = await import("@/Logics/Managers/Managers");
		let end = () => {};
		vi.spyOn(Managers.ADMgr, "WatchAd").mockImplementation(({ onResultCallbackEvent }) => {
			// Keeps the result of the ad back until the test calls end, so the visit can run out
			// while the ad is still playing.
			end = () => onResultCallbackEvent?.(undefined);
		});
		await town.tap(window.Button_ad.node);
		await town.run(600, 0.1);
		expect(() => town.window("WinSponsor")).toThrow("not open");
		// a second attempt to close the window would log a warning
		expect(town.console.texts("warn").join()).not.toContain("WinSponsor");
		items[AD_CARD] = 1; // a watched video gives an ad card
		end();
		// A repeated result must not pay twice: the single card is spent once, for 40000 gold.
		end();
		await town.run(0.2, 0.1);
		expect([items[GOLD], items[AD_CARD]]).toEqual([40_000, 0]);
	});
});

describe("the shop", () => {
	async function open(items: Record<number, number>) {
		const town = await playerWith(items);
		const { Node_top, Node_centerlist, Node_freelist } = await town.open("WinShop");
		const { ShopChestItem } = await import("../Item/shop/ShopChestItem");
		// The middle list starts with the free chest, followed by two chests that cost diamonds.
		const [free, first, second] = Node_centerlist.getComponentsInChildren(ShopChestItem);
		const ads = Node_freelist.getComponentsInChildren(ShopChestItem);
		expect(Node_top.active, "diamonds are not for sale").toBe(false);
		return { town, free, first, second, ads, items: town.save.global.itemDict };
	}

	test("offers one free chest per hour", async () => {
		const { town, free } = await open({});
		expect([free.lb_get.text, free.nd_red.active]).toEqual(["免费开启", true]);
		await town.tap(free.btn_get.node);
		expect(town.window("WinOpenChest").Node_reward.isLive).toBe(true);
		// Either text is right, because a second may pass between the opening and this check.
		expect([free.lb_get.text, free.btn_get.Interactable]).toEqual([
			expect.stringMatching(/^(01:00:00|00:59:59)$/),
			false,
		]);
		// One hour has 3600 seconds; the 2 extra seconds take the countdown safely past its end.
		await town.run(3602, 1);
		expect([free.lb_get.text, free.btn_get.Interactable]).toEqual(["免费开启", true]);
	});

	test("the chests cannot be loaded: the next opening of the window loads them again", async () => {
		const town = await playerWith({});
		const { BFW } = await import("@/Core/BaseFrameWork/BFW");
		const { ResourceBundle } = BFW.LoadMgr;
		// Taken before the spy replaces it. The fake needs the original for all other assets, and
		// would call itself if it went through ResourceBundle.
		const { AsyncLoadAsset } = ResourceBundle;
		const loading = vi.spyOn(ResourceBundle, "AsyncLoadAsset").mockImplementation(async (path, type) => {
			return path === EnumPrefabUrl.eShopChestItemPerfab ? null : AsyncLoadAsset.call(ResourceBundle, path, type);
		});
		await town.open("WinShop").catch(() => {}); // Throws an error, because the window stays closed.
		loading.mockRestore();
		const { Node_centerlist } = await town.open("WinShop");
		// Exactly three: the failed opening must neither prevent the chests nor leave extra ones.
		expect(Node_centerlist.children.length).toBe(3);
	});

	test("sells one chest at a time, and only to players who can pay", async () => {
		const { town, first, second, items } = await open({ [DIAMOND]: 300 });
		expect(first.lb_get.text).toBe("98");
		town.tap(first.btn_get.node);
		// Comes while the first purchase is running and is ignored, like the third tap. Only 98 of
		// 300 diamonds are spent, which leaves 202.
		town.tap(second.btn_get.node);
		await town.tap(first.btn_get.node);
		expect(items[DIAMOND]).toBe(202);
		expect(town.save.shopInfo.diamondChest).toHaveLength(2);

		// A new town with one diamond less than the price, so the purchase is refused and the ad
		// window offers diamonds instead.
		const poor = await open({ [DIAMOND]: 97 });
		await poor.town.tap(poor.first.btn_get.node);
		expect([poor.items[DIAMOND], poor.first.lb_get.text]).toEqual([97, "98"]);
		expect(poor.town.window("WinCoinAd").Label_info.text).toBe("元宝");
	});

	test("a failed purchase does not block the next purchase", async () => {
		const { town, first, items } = await open({ [DIAMOND]: 300 });
		const { M_Shop } = await import("@/Logics/MVCS/Model/M_Shop");
		// Only the first call fails. The second tap reaches the real method and pays 98, so the
		// failed attempt has cost nothing.
		vi.spyOn(M_Shop.prototype, "OpenChest").mockRejectedValueOnce(new Error("no answer"));
		await town.tap(first.btn_get.node);
		await town.tap(first.btn_get.node);
		expect(items[DIAMOND]).toBe(202);
	});

	test("opens a chest for an ad, and offers the next chest in the same place after ten minutes", async () => {
		const { town, ads, items } = await open({ [AD_CARD]: 1 });
		const [chest] = ads;
		expect(ads).toHaveLength(6);
		await town.tap(chest.btn_ad.node);
		// The ad only unlocks the chest and uses the card; a second tap, on the other button,
		// opens it.
		expect([chest.lb_get.text, chest.btn_ad.node.active, items[AD_CARD]]).toEqual(["点击开启", false, 0]);
		await town.tap(chest.btn_get.node);
		expect(town.save.shopInfo.adChest[0].openTime).toBeGreaterThan(NOW);
		expect(chest.btn_get.Interactable).toBe(false);
		// Slightly more than ten minutes, after which the same place offers an ad again.
		await town.run(602, 1);
		expect(chest.btn_ad.node.active).toBe(true);
	});
});
