import { GOLD, TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { describe, expect, test, vi } from "vitest";
import { EnumTaskType } from "@/Datas/TableConfig";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";

const WINE = 101;
const { eBuildStoreSellCargo: FLY, eBuildingUpgrade: UPGRADE } = EnumGlobalEvent;

/**
 * Opens a tavern with one worker. A batch of wine takes ten seconds, and a customer needs `buyTime` seconds to buy one
 * unit.
 */
async function openTavern({ level = 1, buyTime = 3, places = 5, skills = [] as number[] } = {}) {
	const free = [Array(places).fill(null)];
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
	Object.assign(TBuildingItem.getConfig(111) ?? {}, { by_time: buyTime });
	const saved = town.save.buildStore.stores[TAVERN];
	const order = (isAuto = false) => stores.AddCargo(TAVERN, 0, isAuto);
	const wait = (seconds: number) => town.run(seconds, 0.1);
	return { town, stores, store, saved, order, wait };
}

describe("the queue", () => {
	test.each([
		{ why: "the batch being made: the next begins now", remove: 0, ends: [14, 24, 34] },
		{ why: "a waiting batch: those behind it are ready earlier", remove: 1, ends: [10, 20, 30] },
		{ why: "the last batch", remove: 3, ends: [10, 20, 30] },
	])("closes up behind $why", async ({ remove, ends }) => {
		const { stores, store, order, wait } = await openTavern();
		for (let i = 0; i < 4; i++) await order();
		const start = store.cargos[0][0].finishTimeStamp - 10_000;
		await wait(4);
		await stores.DelCargo(TAVERN, 0, remove);
		const seconds = store.cargos[0].map(({ finishTimeStamp }) => Math.round((finishTimeStamp - start) / 1000));
		expect(seconds.slice(0, 3)).toEqual(ends);
	});

	test("is the same in the store and in the save data, whatever the player does", async () => {
		const { town, stores, store, saved, order, wait } = await openTavern({ skills: [54] });
		const { engine } = await import("@/Engine/Running");
		const draw = (count: number) => Math.floor(engine.platform.random() * count);
		for (let i = 0; i < 60; i++) {
			await order(draw(4) === 0);
			await wait(draw(12));
			const place = draw(5);
			if (draw(2) && stores.FindCargoInAppointPosition(TAVERN, 0, place)) await stores.DelCargo(TAVERN, 0, place);

			const batches = store.cargos[0].map(({ leftCount, finishTimeStamp, isAuto }) => ({
				leftCount,
				finishTimeStamp,
				isAuto,
			}));
			const kept = saved.cargoCounts[0].map((count, place) => ({
				leftCount: count ?? 0,
				finishTimeStamp: saved.cargoTimeStamps[0][place] ?? 0,
				isAuto: saved.isAutos[0][place] ?? false,
			}));
			expect(batches).toEqual(kept);
		}
		expect(town.console.texts("error")).toEqual([]);
	});
});

describe("a customer", () => {
	/** `readyAt`, `flies` and `pays` are seconds after the customer has come in. */
	test.each([
		{ why: "sees the goods fly before he has made up his mind", buyTime: 3, readyAt: 0, flies: 2, pays: 4.3 },
		{ why: "who is quick sees them fly when he has", buyTime: 1, readyAt: 0, flies: 1.2, pays: 3.3 },
		{ why: "waits for goods that are ready just in time", buyTime: 3, readyAt: 2.5, flies: 2.5, pays: 5.2 },
	])("$why", async ({ buyTime, readyAt, flies, pays }) => {
		const { town, stores, order, wait } = await openTavern({ buyTime });
		const seen = town.hear(FLY);
		await order();
		await wait(10 - readyAt);
		await stores.HeroEnter(TAVERN, 1, WINE, 1, 7);
		const times: number[] = [];
		for (let tenths = 1; tenths <= 60; tenths++) {
			const before = [seen.length, town.save.global.itemDict[GOLD]];
			await town.step(0.1);
			if (seen.length > before[0] || town.save.global.itemDict[GOLD] > before[1]) times.push(tenths / 10);
		}
		expect(times).toEqual([flies, pays]);
	});

	test.each([
		{ why: "whose goods get ready in the moment in which he gives up", isNewWorker: false, enters: 6.8 },
		{ why: "before whom one who waited for goods was sent away with the worker", isNewWorker: true, enters: 9 },
	])("$why sees them fly once", async ({ isNewWorker, enters }) => {
		const { town, stores, order, wait } = await openTavern();
		if (isNewWorker) {
			await stores.HeroEnter(TAVERN, 1, WINE, 1, 7);
			await wait(2.5);
			await stores.ReplaceStaff(TAVERN, 0, 1);
		}
		const seen = town.hear(FLY);
		await order();
		await wait(enters);
		await stores.HeroEnter(TAVERN, 1, WINE, 1, 8);
		await wait(6);
		expect(seen).toHaveLength(1);
	});

	test("who moves up just when a batch gets ready still has his turn", async () => {
		const { town, stores, order, wait } = await openTavern();
		await order();
		await wait(6.6);
		// The first customer finds no wine after 3.2 seconds and leaves. 0.2 seconds later, wine is ready for the second
		// customer.
		await stores.HeroEnter(TAVERN, 1, WINE, 1, 7);
		await stores.HeroEnter(TAVERN, 1, WINE, 1, 8);
		await wait(10);
		expect(town.save.global.itemDict[GOLD]).toBe(220);
	});
});

describe("experience", () => {
	test.each([
		{ why: "is kept", gain: 799, level: 1, exp: 799, counted: 0 },
		{ why: "brings the second level, which tasks count as two", gain: 800, level: 2, exp: 0, counted: 2 },
		{ why: "brings three levels at once", gain: 800 + 1600 + 8000 + 5, level: 4, exp: 5, counted: 1 },
	])("$why", async ({ gain, level, exp, counted }) => {
		const { town, store, saved } = await openTavern();
		const heard = town.hear(UPGRADE);
		const tasks = await watchTasks();
		expect(await store.AddExp(gain)).toBe(true);
		expect([store.lvInfo, saved]).toMatchObject([
			{ lv: level, exp },
			{ level, exp },
		]);
		expect(heard).toEqual(counted ? [[UPGRADE, TAVERN, level]] : []);
		const levels = tasks.mock.calls.filter(([, type]) => type !== EnumTaskType.ePrestige);
		expect(levels).toEqual(counted ? [[counted, EnumTaskType.eUplevelBuild, TAVERN]] : []);
		// The second staff seat can be bought from store level 3.
		const { eLevelLock, eWaitUnlock } = EnumStoreStaffSlotState;
		expect(store.staffs[1].state).toBe(level >= 3 ? eWaitUnlock : eLevelLock);
	});

	test("is of no use at the last level", async () => {
		const { store, saved } = await openTavern({ level: 20 });
		expect([await store.AddExp(500), store.lvInfo.exp, saved.exp]).toEqual([false, 500, 0]);
	});

	test("opens a seat that costs nothing", async () => {
		const { town } = await openTavern();
		const alchemist = town.stores.GetStore(2);
		await alchemist.AddExp(1100 + 2000);
		await town.step();
		const { eUnlock, eLevelLock } = EnumStoreStaffSlotState;
		expect(alchemist.staffs.map(({ state }) => state)).toEqual([eUnlock, eUnlock, eLevelLock]);
		expect(town.save.buildStore.stores[2].staffs).toEqual([null, null]);
	});
});

test.each([
	{ places: 2, batches: 1, isShort: true },
	{ places: 2, batches: 2, isShort: false },
	{ places: 5, batches: 0, isShort: true },
])("a worker with $batches batches in $places places runs short: $isShort", async ({ places, batches, isShort }) => {
	const { store, order } = await openTavern({ places });
	for (let i = 0; i < batches; i++) await order();
	expect(store.StaffSlotLackCargo(0)).toBe(isShort ? WINE : null);
});

async function watchTasks() {
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { M_Task } = await import("@/Logics/MVCS/Model/M_Task");
	return vi.spyOn(Get(M_Task), "UpdateTaskValue");
}
