/*
 * Runs a simulated town and checks that a store's batches, customers, experience and staff seats
 * behave correctly over game time. `openTavern` saves and opens one store, and hands out the store
 * object, its save entry and short helpers for ordering and waiting. The tests act through
 * `stores`, let time pass in steps of 0.1 seconds, then compare the running store with the save
 * data, recorded events and gold. Expected times rest on the 10 seconds that a batch takes.
 */
import { GOLD, TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { describe, expect, test, vi } from "vitest";
import { EnumTaskType } from "@/Datas/TableConfig";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";

const WINE = 101;
const { eBuildStoreSellCargo: FLY, eBuildingUpgrade: UPGRADE } = EnumGlobalEvent;

/**
 * Opens a tavern with one worker. The worker makes a batch of wine in 10 seconds. A customer buys after `buyTime`
 * seconds.
 */
async function openTavern({ level = 1, buyTime = 3, slots = 5, skills = [] as number[] } = {}) {
	// The outer array is by staff seat, the inner one by cargo slot: one seat whose slots are all
	// empty.
	const free = [Array(slots).fill(null)];
	const tavern = { level, staffs: [1], cargoCounts: free, cargoTimeStamps: free, isAutos: free };
	const town = await newTown({
		save: {
			workersInfo: { workers: { 1: { lv: 1, storeId: TAVERN, skillLvs: [[1, 0]] } } },
			build: { builds: { [TAVERN]: { unlocks: true } } },
			buildStore: { stores: { [TAVERN]: tavern } },
			buildSkill: { [TAVERN]: skills },
		},
	});
	const { stores } = town;
	const store = stores.GetStore(TAVERN);
	const { TBuildingItem } = await import("@/Datas/TableConfig");
	// Changes the config row in place, so the customer's countdown must read `by_time` after this
	// point for `buyTime` to count.
	Object.assign(TBuildingItem.getConfig(111) ?? {}, { by_time: buyTime });
	// Tests read this entry after their actions, so it has to remain the object that the game
	// writes to.
	const saved = town.save.buildStore.stores[TAVERN];
	const order = (isAuto = false) => stores.AddCargo(TAVERN, 0, isAuto);
	const wait = (seconds: number) => town.run(seconds, 0.1);
	return { town, stores, store, saved, order, wait };
}

describe("the batches of a worker", () => {
	test.each([
		{ why: "the batch in production: the next batch starts immediately", remove: 0, ends: [14, 24, 34] },
		{ why: "a waiting batch: later batches are ready earlier", remove: 1, ends: [10, 20, 30] },
		{ why: "the last batch: the other batches keep their times", remove: 3, ends: [10, 20, 30] },
	])("removing $why", async ({ remove, ends }) => {
		const { stores, store, order, wait } = await openTavern();
		for (let i = 0; i < 4; i++) await order();
		// The first batch starts when it is ordered, so its end minus 10,000 ms is the time of the
		// order.
		const start = store.cargos[0][0].finishTimeStamp - 10_000;
		await wait(4);
		await stores.DelCargo(TAVERN, 0, remove);
		// Removing batch 0 after 4 seconds starts the next one at 4, so it ends at 14. Rounding
		// hides fractions of a second from the 0.1-second steps.
		const seconds = store.cargos[0].map(({ finishTimeStamp }) => Math.round((finishTimeStamp - start) / 1000));
		// Three of the four batches are left. The places behind them have time stamp 0 and would
		// give huge negative numbers.
		expect(seconds.slice(0, 3)).toEqual(ends);
	});

	test("random actions of the player: the store and the save data hold the same batches", async () => {
		const { town, stores, store, saved, order, wait } = await openTavern({ skills: [54] });
		const { engine } = await import("@/Engine/Running");
		const draw = (count: number) => Math.floor(engine.platform.random() * count);
		for (let i = 0; i < 60; i++) {
			// About one order in four repeats itself. There is no check for a free slot, so an
			// order can also meet a full row.
			await order(draw(4) === 0);
			// Waits 0 to 11 seconds. A batch takes 10, so some rounds end in the middle of
			// production and others after it.
			await wait(draw(12));
			const index = draw(5);
			if (draw(2) && stores.FindCargoInAppointPosition(TAVERN, 0, index)) await stores.DelCargo(TAVERN, 0, index);

			const batches = store.cargos[0].map(({ leftCount, finishTimeStamp, isAuto }) => ({
				leftCount,
				finishTimeStamp,
				isAuto,
			}));
			// The save data holds null for an empty place, while the slot holds 0 or false. The
			// defaults make both sides comparable, and the number of places must match too.
			const kept = saved.cargoCounts[0].map((count, index) => ({
				leftCount: count ?? 0,
				finishTimeStamp: saved.cargoTimeStamps[0][index] ?? 0,
				isAuto: saved.isAutos[0][index] ?? false,
			}));
			expect(batches).toEqual(kept);
		}
		expect(town.console.texts("error")).toEqual([]);
	});
});

describe("a customer", () => {
	/** `readyAt`, `flies` and `pays` are seconds after the customer has entered the store. */
	test.each([
		{ why: "slow customer: the goods fly before the countdown ends", buyTime: 3, readyAt: 0, flies: 2, pays: 4.3 },
		{ why: "quick customer: the goods fly after the countdown", buyTime: 1, readyAt: 0, flies: 1.2, pays: 3.3 },
		{
			why: "goods become ready during the countdown: they fly immediately",
			buyTime: 3,
			readyAt: 2.5,
			flies: 2.5,
			pays: 5.2,
		},
	])("$why", async ({ buyTime, readyAt, flies, pays }) => {
		const { town, stores, order, wait } = await openTavern({ buyTime });
		const seen = town.recordEvents(FLY);
		await order();
		// The batch is ready 10 seconds after the order, so the customer enters `readyAt` seconds
		// before that. With 2.5, he enters at 7.5.
		await wait(10 - readyAt);
		await stores.HeroEnter(TAVERN, 1, WINE, 1, 7);
		const times: number[] = [];
		// Counting whole tenths avoids adding up rounding errors: 43 / 10 is exactly the literal
		// 4.3, which `toEqual` needs. Six seconds cover the latest payment, at 5.2.
		for (let tenths = 1; tenths <= 60; tenths++) {
			const before = [seen.length, town.save.global.itemDict[GOLD]];
			await town.step(0.1);
			// Notes the time of each step in which goods fly or gold rises. If both happened in
			// one step, only one time would be noted and the test would fail.
			if (seen.length > before[0] || town.save.global.itemDict[GOLD] > before[1]) times.push(tenths / 10);
		}
		expect(times).toEqual([flies, pays]);
	});

	test.each([
		{ why: "goods become ready when the customer gives up", isNewWorker: false, enters: 6.8 },
		{ why: "the previous customer waited for goods and was sent away with the worker", isNewWorker: true, enters: 9 },
	])("$why: the goods fly once", async ({ isNewWorker, enters }) => {
		const { town, stores, order, wait } = await openTavern();
		if (isNewWorker) {
			// No wine exists yet, so this customer ends up waiting and sets `isHurryUp`.
			// `ReplaceStaff` must reset it. Otherwise the wine would fly to the next customer as
			// soon as it is ready, 1 second after he enters at 9, and again after his own
			// countdown.
			await stores.HeroEnter(TAVERN, 1, WINE, 1, 7);
			await wait(2.5);
			await stores.ReplaceStaff(TAVERN, 0, 1);
		}
		const seen = town.recordEvents(FLY);
		await order();
		// With 6.8, the customer gives up 3.2 seconds later, at 10.0, just when the wine becomes
		// ready.
		await wait(enters);
		await stores.HeroEnter(TAVERN, 1, WINE, 1, 8);
		await wait(6);
		expect(seen).toHaveLength(1);
	});

	test("goods become ready while the next customer moves up: this customer can still buy", async () => {
		const { town, stores, order, wait } = await openTavern();
		await order();
		await wait(6.6);
		// After 3.2 seconds, the first customer finds no wine and leaves. 0.2 seconds later, wine is ready for the second
		// customer.
		await stores.HeroEnter(TAVERN, 1, WINE, 1, 7);
		await stores.HeroEnter(TAVERN, 1, WINE, 1, 8);
		// Covers the remaining 3.4 seconds of production and the whole purchase of the second
		// customer.
		await wait(10);
		expect(town.save.global.itemDict[GOLD]).toBe(220);
	});
});

describe("experience", () => {
	test.each([
		{ why: "not enough for the next level: the experience is saved", gain: 799, level: 1, exp: 799, counted: 0 },
		{ why: "enough for level 2: tasks count two levels", gain: 800, level: 2, exp: 0, counted: 2 },
		{
			why: "enough for several levels: the store rises from level 1 to 4",
			gain: 800 + 1600 + 8000 + 5,
			level: 4,
			exp: 5,
			counted: 1,
		},
	])("$why", async ({ gain, level, exp, counted }) => {
		const { town, store, saved } = await openTavern();
		const heard = town.recordEvents(UPGRADE);
		const tasks = await watchTasks();
		// The result is true even for 799, where the level stays the same, so it does not signal a
		// new level.
		expect(await store.AddExp(gain)).toBe(true);
		expect([store.lvInfo, saved]).toMatchObject([
			{ lv: level, exp },
			{ level, exp },
		]);
		// Rising from level 1 to 4 in one call emits a single event, with the final level.
		expect(heard).toEqual(counted ? [[UPGRADE, TAVERN, level]] : []);
		// Prestige is reported to the same method and would disturb the comparison. `levelUp`
		// counts 2 only if the level reached is 2, so a jump to level 4 counts 1.
		const levels = tasks.mock.calls.filter(([, type]) => type !== EnumTaskType.ePrestige);
		expect(levels).toEqual(counted ? [[counted, EnumTaskType.eUplevelBuild, TAVERN]] : []);
		// The second staff seat can be bought from store level 3.
		const { eLevelLock, eWaitUnlock } = EnumStoreStaffSlotState;
		expect(store.staffs[1].state).toBe(level >= 3 ? eWaitUnlock : eLevelLock);
	});

	test("last level: new experience is not saved", async () => {
		const { store, saved } = await openTavern({ level: 20 });
		// The elements are evaluated from left to right, so both experience values are read after
		// `AddExp` has finished. The store object still shows the 500, but the save entry stays at
		// 0.
		expect([await store.AddExp(500), store.lvInfo.exp, saved.exp]).toEqual([false, 500, 0]);
	});

	test("a new level opens free staff seats", async () => {
		const { town } = await openTavern();
		const alchemist = town.stores.GetStore(2);
		await alchemist.AddExp(1100 + 2000);
		await town.step();
		const { eUnlock, eLevelLock } = EnumStoreStaffSlotState;
		expect(alchemist.staffs.map(({ state }) => state)).toEqual([eUnlock, eUnlock, eLevelLock]);
		// Open seats without a worker are saved as null. The third seat is still locked and has no
		// entry.
		expect(town.save.buildStore.stores[2].staffs).toEqual([null, null]);
	});
});

test.each([
	{ slots: 2, batches: 1, isShort: true },
	{ slots: 2, batches: 2, isShort: false },
	{ slots: 5, batches: 0, isShort: true },
])("$batches batches in $slots cargo slots: the goods run short: $isShort", async ({ slots, batches, isShort }) => {
	const { store, order } = await openTavern({ slots });
	for (let i = 0; i < batches; i++) await order();
	// With two open slots, one batch counts as too few and two are enough. The result is the
	// missing item's id, not a boolean.
	expect(store.StaffSlotLackCargo(0)).toBe(isShort ? WINE : null);
});

/**
 * Call this before the action under test, because earlier calls are not recorded. The spy still
 * runs the real method.
 */
async function watchTasks() {
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { M_Task } = await import("@/Logics/MVCS/Model/M_Task");
	return vi.spyOn(Get(M_Task), "UpdateTaskValue");
}
