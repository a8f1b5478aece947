import { describe, expect, test } from "vitest";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { newTown } from "../../../../tests/newTown";

const [TAVERN, ALCHEMIST] = [1, 2];
const GOLD = 2;
const { eBuildLockStateChange: CHANGE, eBuildStoreFinish: FINISH } = EnumGlobalEvent;

test("the tavern is paid, built in two seconds, and opens with its first worker", async () => {
	const town = await newTown();
	const { buildings, save } = town;
	const heard = town.hear(CHANGE, FINISH);
	await buildings.StartUnlockBuild(TAVERN);
	expect([save.global.itemDict[GOLD], save.build.builds[TAVERN].unlocks]).toEqual([100, false]);
	expect([buildings.IsUnlocking(TAVERN), buildings.GetUnlockingTime(TAVERN)]).toEqual([true, "00:00:02"]);

	await town.run(1.9);
	expect(heard).toEqual([[CHANGE, TAVERN]]);
	await town.run(1.2);
	expect(save.build.builds[TAVERN].unlocks).toBe(true);
	expect(heard).toEqual([
		[CHANGE, TAVERN],
		[CHANGE, TAVERN],
		[FINISH, TAVERN],
	]);
	expect([save.buildStore.stores[TAVERN].staffs, save.workersInfo.workers[1].storeId]).toEqual([[1], TAVERN]);
});

describe("nothing is built", () => {
	test.each([
		{ why: "below the player's level", building: ALCHEMIST, gold: 9999 },
		{ why: "without the gold", building: TAVERN, gold: 99 },
		{ why: "twice", building: TAVERN, gold: 9999, isOpen: true },
	])("$why", async ({ building, gold, isOpen = false }) => {
		const save = { global: { itemDict: { [GOLD]: gold } }, build: { builds: { [TAVERN]: { unlocks: isOpen } } } };
		const town = await newTown({ save });
		await town.buildings.StartUnlockBuild(building);
		expect([town.save.global.itemDict[GOLD], town.buildings.IsUnlocking(building)]).toEqual([gold, false]);
	});
});

/** One that is told while the models start would come before the tasks that count it. */
test("what was finished while the game was closed opens at once, and is told when everybody is there", async () => {
	const before = await newTown({ save: { global: { playerLevel: 2, itemDict: { [GOLD]: 9999 } } } });
	await before.buildings.StartUnlockBuild(ALCHEMIST);
	const town = await newTown({ storage: before.storage, now: before.clock.now() + 60_000 });
	expect(town.save.build.builds[ALCHEMIST].unlocks).toBe(true);
	const heard = town.hear(FINISH);
	await town.run(0.1);
	expect(heard).toEqual([[FINISH, ALCHEMIST]]);
});
