/*
 * Checks how a store keeps its workers, batches of goods and customers in step, using a tavern
 * from `open`. Each worker's seat owns one row in several parallel lists, and a removal must shift
 * the same position in each of them. The tests also cover what happens to a save at the start of
 * the game, and the purchase of building skills. `spent` compares the gold with the 10,000 at the
 * start, so it is negative when the store pays out.
 */
import { GOLD, TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { SavePart } from "@tests/Town";
import { SECOND } from "@tests/times";
import { describe, expect, test } from "vitest";
import { EnumHttpUrl } from "@/Datas/TableConfig";

const NOW = Date.UTC(2027, 4, 1, 12);

type Store = NonNullable<NonNullable<NonNullable<SavePart["buildStore"]>["stores"]>[number]>;

/** Starts a town. By default, its tavern has one worker, three batches of goods and two customers. */
async function open(store: Store = {}, hero: SavePart["hero"] = {}) {
	// Customer 7 has the hero id 7 and the uid 70, and wants two pieces of item 101. These four
	// values stand at the same position in the four hero lists.
	const tavern = {
		staffs: [1],
		cargoCounts: [[5, 4, 3]],
		cargoTimeStamps: [[null, null, null]],
		isAutos: [[true, false, false]],
		heros: [[7, 8]],
		heroTargetIds: [[101, 101]],
		heroTargetCounts: [[2, 1]],
		heroUuids: [[70, 80]],
		...store,
	};
	const save = { hero, global: { itemDict: { [GOLD]: 10_000 } }, buildStore: { stores: { [TAVERN]: tavern } } };
	const town = await newTown({ now: NOW, save });
	const { itemDict } = town.save.global;
	return { town, tavern: town.save.buildStore.stores[TAVERN], spent: () => 10_000 - itemDict[GOLD] };
}

describe("cargo slots and seats", () => {
	test("start with those that cost nothing, and stay unlocked when the worker is replaced", async () => {
		const { town, tavern, spent } = await open({ staffs: [null] });
		await town.request(EnumHttpUrl.eStoreAddStaff, { storeId: TAVERN, index: 0, id: 1 });
		// Adding a worker rebuilds the rows of the seat: the three batches and two customers from
		// `open` give way to two free slots and two free seats.
		expect([tavern.staffs, tavern.cargoCounts, tavern.heros]).toEqual([[1], [[null, null]], [[null, null]]]);

		await town.request(EnumHttpUrl.eStoreUnlockCargo, { storeId: TAVERN, staffIndex: 0 });
		expect(spent()).toBe(100);
		await town.request(EnumHttpUrl.eStoreUnlockHero, { storeId: TAVERN, staffIndex: 0 });
		// The third cargo slot costs 100 and the third customer seat 150.
		expect(spent()).toBe(250);
		const batch = { storeId: TAVERN, staffIndex: 0, index: 2, count: 5, timeStamp: NOW + 5, isAuto: true };
		// Fills the bought slot, so that the replacement below has a batch to clear.
		await town.request(EnumHttpUrl.eStoreAddCargo, batch);

		await town.request(EnumHttpUrl.eStoreReplaceStaff, { storeId: TAVERN, index: 0, id: 5 });
		const free = [[null, null, null]];
		// Free slots have null as their auto flag here, whereas the caves use false.
		expect(tavern).toMatchObject({ staffs: [5], cargoCounts: free, cargoTimeStamps: free, isAutos: free });
		expect(tavern).toMatchObject({ heros: free, heroTargetIds: free, heroTargetCounts: free, heroUuids: free });
	});

	test("for workers cost the price from the table", async () => {
		const { town, tavern, spent } = await open();
		await town.request(EnumHttpUrl.eStoreUnlockStaff, { storeId: TAVERN });
		expect([spent(), tavern.staffs]).toEqual([500, [1, null]]);
	});
});

test("the other customers move up after a customer leaves", async () => {
	const { town, tavern } = await open();
	await town.request(EnumHttpUrl.eStoreDelHero, { storeId: TAVERN, staffIndex: 0, index: 0 });
	expect([tavern.heros, tavern.heroUuids, tavern.heroTargetCounts]).toEqual([[[8, null]], [[80, null]], [[1, null]]]);
});

test("a customer seat is free after a restart if the customer's arrival was not saved", async () => {
	// Hero 70 has no `curBuildTid`, so its seat is cleared at the start, and hero 80 moves up as
	// if hero 70 had left.
	const { tavern } = await open({}, { heroDic: { 70: { uid: 70 }, 80: { uid: 80, curBuildTid: TAVERN } } });
	expect([tavern.heros, tavern.heroUuids, tavern.heroTargetCounts]).toEqual([[[8, null]], [[80, null]], [[1, null]]]);
});

/**
 * `ends` and `left` are the seconds until each batch is ready, before and after the removal. Null means a ready batch
 * or a free slot.
 */
describe("after a batch is removed, the batches behind it are ready earlier", () => {
	// Each batch takes 10 seconds, and the batches are made one after another. In the first case,
	// the removed batch had 4 seconds left, so the batches behind it end 4 seconds earlier, at 10
	// and 20. In the second case, the removed batch had not begun, so the last one moves a full 10
	// seconds, from 34 to 24.
	test.each([
		{
			why: "the next batch begins immediately",
			ends: [4, 14, 24],
			index: 0,
			left: [10, 20, null],
		},
		{
			why: "a gap in the middle closes",
			ends: [4, 14, 24, 34],
			index: 2,
			left: [4, 14, 24, null],
		},
		{ why: "a ready batch changes no end time", ends: [null, 4, 14], index: 0, left: [4, 14, null] },
		{ why: "a ready batch in front stays ready", ends: [null, 4, 14, 24], index: 1, left: [null, 10, 20, null] },
	])("$why", async ({ ends, index, left }) => {
		const toStamps = (list: (number | null)[]) => [list.map((end) => end && NOW + end * SECOND)];
		const { town, tavern } = await open({
			cargoCounts: [ends.map((_, i) => i + 1)],
			cargoTimeStamps: toStamps(ends),
			isAutos: [ends.map(() => false)],
		});
		await town.request(EnumHttpUrl.eStoreDelCargo, {
			storeId: TAVERN,
			staffIndex: 0,
			index,
			product_time: 10 * SECOND,
		});
		expect(tavern.cargoTimeStamps).toEqual(toStamps(left));
		// The batches hold 1, 2, 3 and so on, so each count identifies its batch, and the removed
		// one is `index + 1`.
		const counts = ends.map((_, i) => i + 1).filter((count) => count !== index + 1);
		expect(tavern.cargoCounts).toEqual([[...counts, null]]);
	});
});

test("the game was closed: finished batches are ready at the start, and the store's gold is paid", async () => {
	// A batch that ends exactly now is ready; one that ends a millisecond later is not.
	const { tavern, spent } = await open({ cargoTimeStamps: [[NOW - 1, NOW, NOW + 1]], profit: 500 });
	expect(tavern.cargoTimeStamps).toEqual([[null, null, NOW + 1]]);
	expect([spent(), tavern.profit]).toEqual([-500, 0]);
});

describe("a skill", () => {
	test.each([
		{ why: "is bought", index: 0, gold: 300, answer: { IsSuccess: true } },
		{ why: "is refused without enough gold", index: 0, gold: 299, answer: { IsSuccess: false, error: "激活失败" } },
		{
			why: "is refused at a low building level",
			index: 1,
			gold: 9999,
			answer: { IsSuccess: false, error: "激活失败" },
		},
		{
			why: "is refused if there is no such skill",
			index: 99,
			gold: 9999,
			answer: { IsSuccess: false, error: "激活失败" },
		},
	])("$why", async ({ index, gold, answer }) => {
		const { town } = await open();
		// Set after the start, because `open` always begins with 10,000 gold.
		town.save.global.itemDict[GOLD] = gold;
		expect(await town.request(EnumHttpUrl.eStoreActiveSkill, { storeId: TAVERN, index })).toMatchObject(answer);
		// The skill's id is saved, not its index. After a refusal, the building has no entry at
		// all.
		expect(town.save.buildSkill[TAVERN]).toEqual(answer.IsSuccess ? [51] : undefined);
		expect(town.save.global.itemDict[GOLD]).toBe(answer.IsSuccess ? 0 : gold);
	});

	test("can be bought only once", async () => {
		const { town, spent } = await open();
		const buy = () => town.request(EnumHttpUrl.eStoreActiveSkill, { storeId: TAVERN, index: 0 });
		// The second purchase starts after the first has finished, with 9,700 gold left, so it is
		// not refused for lack of gold.
		expect([(await buy()).IsSuccess, (await buy()).IsSuccess, spent()]).toEqual([true, false, 300]);
	});
});
