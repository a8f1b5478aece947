/*
 * Runs the store model in a simulated town and checks that the live store, the save data and the
 * player's items agree after orders, sales and purchases. Most scenarios start from one open
 * tavern, place orders or seat customers, let game time pass, and then compare the results with
 * exact numbers. Timing carries much of the meaning: waits end just before or just after a batch,
 * a payment or a departure is due. Where an action must overlap another one, its promise is
 * deliberately not awaited first.
 */
import { FAME, GOLD, TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { SavePart } from "@tests/Town";
import { describe, expect, test, vi } from "vitest";
import { EnumHttpUrl } from "@/Datas/TableConfig";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";

/**
 * Customers ask for the item id 101, but exit events carry the product id 111 of the worker, so
 * the two are not interchangeable.
 */
const [WINE, BEER, WINE_PRODUCT] = [101, 102, 111];
const BEER_BREWER = 2;
const { eBuildStoreHeroExitBuilding: EXIT, eBuildStoreHeroEvictBuilding: EVICT } = EnumGlobalEvent;

/** Starts a game with an open tavern, whose worker makes a batch of wine in ten seconds. */
async function openTavern(save: SavePart = {}) {
	const town = await newTown({ save });
	await town.buildings.UnlockBuild(TAVERN);
	const { stores } = town;
	// `live` and `saved` are fetched once, after the tavern is open. Tests read later changes
	// through these same references, and some write to them to set up a state.
	return {
		town,
		stores,
		live: stores.GetStore(TAVERN),
		saved: town.save.buildStore.stores[TAVERN],
		items: town.save.global.itemDict,
		order: (isAuto = false) => stores.AddCargo(TAVERN, 0, isAuto),
		/** Gives a customer seat to a hero who wants one unit. */
		seat: (uid: number, goods = WINE) => stores.HeroEnter(TAVERN, 1, goods, 1, uid),
		wait: (seconds: number) => town.run(seconds, 0.1),
	};
}

describe("goods", () => {
	test("are made one batch after the other, until all cargo slots are full", async () => {
		const { order, live, saved } = await openTavern();
		// The tavern starts with two cargo slots, so the third order finds no free slot and
		// returns false.
		expect([await order(), await order(), await order()]).toEqual([true, true, false]);
		const [first, second] = live.cargos[0].map(({ finishTimeStamp }) => finishTimeStamp);
		// The second batch starts when the first ends, so its finish time is 10 s, or 10,000 ms,
		// later.
		expect(second - first).toBe(10_000);
		expect(saved).toMatchObject({ cargoCounts: [[5, 5]], cargoTimeStamps: [[first, second]] });
	});

	test("are ordered automatically only in as many cargo slots as the skill allows", async () => {
		const { stores, order, saved, live } = await openTavern({ buildSkill: { [TAVERN]: [51] } });
		await order();
		await order();
		// `isAuto` is the state before the tap: false asks to turn automatic orders on, true to
		// turn them off.
		const toggle = (index: number, isAuto: boolean) => stores.ChangeAutoSign(TAVERN, 0, index, isAuto);
		expect([await toggle(0, false), await toggle(1, false), live.autoCount]).toEqual([true, false, 1]);
		await stores.DelCargo(TAVERN, 0, 0);
		// The manual batch from slot 1 moves down to slot 0, and a new automatic batch of five
		// fills slot 1. The flags therefore change from [true, false] to [false, true].
		expect([saved.cargoCounts, saved.isAutos]).toEqual([[[5, 5]], [[false, true]]]);
		expect([await toggle(1, true), live.autoCount]).toEqual([true, 0]);
	});

	test("an automatic batch is never saved as sold out, because a crash would then end the automatic orders", async () => {
		const { town, order, wait, live, saved, seat } = await openTavern();
		await order(true);
		await wait(10.1);
		// Leaves one unit in both the live store and the save data, so that the next sale empties
		// the batch.
		live.cargos[0][0].leftCount = saved.cargoCounts[0][0] = 1;
		const { BFW } = await import("@/Core/BaseFrameWork/BFW");
		// A successful `request` saves all changes immediately.
		BFW.EventMgr.On(EnumGlobalEvent.eBuildStoreUpdateCargo, () => town.request(EnumHttpUrl.eSetting));
		const write = vi.spyOn(town.storage, "set");
		await seat(7);
		await wait(6);
		const stores = write.mock.calls
			.filter(([key]) => key === "qz__buildStore")
			.map(([, text]) => JSON.parse(text).stores);
		const counts = stores.map((texts) => texts[TAVERN].cargoCounts[0][0]);
		// A set keeps the order of first appearance, so this also proves that 1 was written before
		// 5. A saved 0 or null in between would add a third value.
		expect([...new Set(counts)]).toEqual([1, 5]);
	});

	test("get one more cargo slot for gold, which gives experience to the store and fame to the player", async () => {
		const { stores, saved, live, items } = await openTavern();
		// Both calls start before either is awaited. The first changes the live store before its
		// own await, so the second already sees the purchase.
		const fastTaps = [stores.UnlockCargo(TAVERN, 0), stores.UnlockCargo(TAVERN, 0)];
		expect([await Promise.all(fastTaps), saved.cargoCounts[0].length]).toEqual([[true, false], 3]);
		expect([items[GOLD], items[FAME], saved.exp, live.lvInfo.exp]).toEqual([100, 100, 100, 100]);
	});
});

describe("customers", () => {
	test("get a seat if a worker makes the wanted goods and has a free seat", async () => {
		const { seat, saved } = await openTavern();
		// The awaits run from left to right. Hero 7 is refused beer because the worker makes wine,
		// then heroes 7 and 8 take the two open seats and none is left for hero 9.
		expect([await seat(7, BEER), await seat(7), await seat(8), await seat(9)]).toEqual([false, true, true, false]);
		expect(saved.heroUuids).toEqual([[7, 8]]);
	});

	test("leave one by one if there is nothing to buy", async () => {
		const { town, seat, wait, items } = await openTavern();
		const heard = town.recordEvents(EXIT);
		await seat(7);
		await seat(8);
		await wait(3.3);
		expect(heard).toEqual([[EXIT, 7, TAVERN, WINE_PRODUCT]]);
		// The second customer leaves five seconds after the first.
		await wait(4.7);
		// At 3.3 + 4.7 = 8.0 s the second customer is still seated; the next 0.3 s pass the
		// departure.
		expect(heard).toHaveLength(1);
		await wait(0.3);
		expect(heard).toHaveLength(2);
		expect(items[GOLD]).toBe(200);
	});

	test("have the same seats in the save data and in the store if one leaves while another arrives", async () => {
		const { stores, seat, saved, live } = await openTavern();
		await seat(7);
		// Not awaited: the live seat is free at once, while the rest of `HeroOut` is still pending
		// when hero 8 arrives.
		stores.HeroOut(TAVERN, 0, 0);
		await seat(8);
		// An empty seat is null in the save data but has uuid 0 in the live store. The live list
		// is also one longer, because it ends with the seat that is still for sale.
		expect([saved.heroUuids[0], live.heros[0].map(({ uuid }) => uuid)]).toEqual([
			[8, null],
			[8, 0, 0],
		]);
	});

	test("buy from a batch that is ready just before they would leave", async () => {
		const { order, seat, wait, items } = await openTavern();
		await order();
		await wait(7.5);
		// The customer sits down at 7.5 s and would leave about 3.3 s later, at 10.8 s. The batch
		// is ready at 10 s, just in time, and the payment of 20 gold falls between 12.4 s and 12.8
		// s.
		await seat(7);
		await wait(4.9);
		expect(items[GOLD]).toBe(200);
		await wait(0.4);
		expect(items[GOLD]).toBe(220);
	});

	/** `change` names what the player changes less than a second before the customer would pay. */
	test.each([
		{
			why: "buy from the next batch if the first batch is thrown away",
			batches: 2,
			change: "goods",
			gold: 220,
			left: [4, null],
		},
		{
			why: "leave if the only batch is thrown away",
			batches: 1,
			change: "goods",
			gold: 200,
			left: [null, null],
		},
		{
			why: "must leave if the worker is replaced",
			batches: 1,
			change: "staff",
			gold: 200,
			left: [null, null],
		},
	])("$why", async ({ batches, change, gold, left }) => {
		const { town, stores, order, seat, wait, saved, items } = await openTavern();
		for (let i = 0; i < batches; i++) await order();
		// Batches are made in sequence, so two of them need 20.2 s.
		await wait(10.1 * batches);
		await seat(7);
		const heard = town.recordEvents(EXIT, EVICT);
		await wait(3.5);
		if (change === "goods") await stores.DelCargo(TAVERN, 0, 0);
		else await stores.ReplaceStaff(TAVERN, 0, BEER_BREWER);
		await wait(3);
		// With two batches, the second moves to the first slot and sells one of its five units,
		// which leaves 4 and brings 200 + 20 gold. Replacing the worker also clears the cargo.
		expect([items[GOLD], saved.cargoCounts, saved.heroUuids]).toEqual([gold, [left], [[null, null]]]);
		// A customer who gives up is reported alone with the product, while an eviction reports a
		// list of heroes and no exit event.
		expect(heard).toEqual([change === "goods" ? [EXIT, 7, TAVERN, WINE_PRODUCT] : [EVICT, [7], TAVERN]]);
	});
});

test("two fast taps buy only one staff seat", async () => {
	const { stores, saved, items } = await openTavern({
		global: { itemDict: { [GOLD]: 10_000 } },
		buildStore: { stores: { [TAVERN]: { level: 6 } } },
	});
	// Both taps name seat 1. The first changes the live seat before its await, so the second finds
	// nothing to buy there and 500 gold is paid once.
	const twice = [stores.UnlockStaff(TAVERN, 1), stores.UnlockStaff(TAVERN, 1)];
	expect([await Promise.all(twice), saved.staffs.length, items[GOLD]]).toEqual([[true, false], 2, 9500]);
});

test("gold that is earned during a collection is paid with the next collection", async () => {
	const { stores, live, items, wait } = await openTavern();
	live.profit = 50;
	// Not awaited, so the next 20 gold are earned while this collection is still being saved.
	stores.CollectProfit(TAVERN);
	live.profit += 20;
	await wait(0.2);
	// Both amounts arrive without another call here: 200 + 50 + 20 = 270. Overwriting the profit
	// would lose the 20.
	expect([items[GOLD], live.profit]).toEqual([270, 0]);
});

test("the pointing hand shows the cheapest thing to unlock", async () => {
	const { stores, live } = await openTavern();
	stores.SetBuildId(TAVERN);
	const pointed = () =>
		[...live.cargos.flat(), ...live.heros.flat(), ...live.staffs].filter((slot) => slot.isShowGuide);
	stores.FindMinConsumeUnlock(true);
	expect(pointed()).toEqual([live.cargos[0][2]]);
	stores.FindLockHeroMinConsume(true);
	stores.FindEmptyStaff(true);
	// The hands add up, since each search marks a slot of its own kind. The call with false below
	// clears all three.
	expect(pointed()).toEqual([live.cargos[0][2], live.heros[0][2], live.staffs[1]]);
	stores.FindMinConsumeUnlock(false);
	expect(pointed()).toEqual([]);
});

test.each([
	{ why: "is hidden for a locked store", level: 3, isOpen: false, points: 0 },
	{ why: "is visible if a staff seat can be bought", level: 3, isOpen: true, points: 1 },
	{ why: "is hidden if the next staff seat needs a higher store level", level: 2, isOpen: true, points: 0 },
])("the store's red point $why", async ({ level, isOpen, points }) => {
	// Worker 1 already fills the first seat, so only the seat for sale can cause a red point. That
	// seat needs level 3, which is why the level 2 case shows none.
	const tavern = { level, staffs: [1] };
	const save = { workersInfo: { workers: { 1: {} } }, buildStore: { stores: { [TAVERN]: tavern } } };
	const { stores } = await newTown({ save: { ...save, build: { builds: { [TAVERN]: { unlocks: isOpen } } } } });
	const { RedPointManager } = await import("@/Logics/Managers/RedPointManager/RedPointManager");
	stores.UpdateRedPoint(TAVERN);
	expect(RedPointManager.GetRedPointValue("BuildRed.1")).toBe(points);
});
