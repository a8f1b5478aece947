/*
 * Checks how buildings are paid for, constructed and opened, including calls that overlap and
 * constructions that outlast a session. Each test creates its own town, from partial save data or
 * from the storage of an earlier town. It then calls the building model and, where time matters,
 * advances it with `run`. Results are read from the save data and from recorded events.
 */
import { ALCHEMIST, GOLD, SMITHY, TAVERN, TRADER } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { DAY, MINUTE } from "@tests/times";
import { describe, expect, test } from "vitest";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";

const { eBuildLockStateChange: CHANGE, eBuildStoreFinish: FINISH } = EnumGlobalEvent;

test("buying the tavern costs gold and takes two seconds; the tavern opens with its first worker", async () => {
	const town = await newTown();
	const { buildings, save } = town;
	const heard = town.recordEvents(CHANGE, FINISH);
	await buildings.StartUnlockBuild(TAVERN);
	expect([save.global.itemDict[GOLD], save.build.builds[TAVERN].unlocks]).toEqual([100, false]);
	expect([buildings.IsUnlocking(TAVERN), buildings.GetUnlockingTime(TAVERN)]).toEqual([true, "00:00:02"]);

	await town.run(1.9);
	expect(heard).toEqual([[CHANGE, TAVERN]]);
	// The total is now 3.1 seconds for a construction of two. The model looks for finished
	// buildings once a second and skips one that ends at exactly the current time, so the opening
	// can wait for the third tick.
	await town.run(1.2);
	expect(save.build.builds[TAVERN].unlocks).toBe(true);
	// The payment sends the first change event and the opening sends the second. The finish event
	// follows once the first worker has a seat.
	expect(heard).toEqual([
		[CHANGE, TAVERN],
		[CHANGE, TAVERN],
		[FINISH, TAVERN],
	]);
	expect([save.buildStore.stores[TAVERN].staffs, save.workersInfo.workers[1].storeId]).toEqual([[1], TAVERN]);
});

describe("no building is bought", () => {
	test.each([
		{ why: "the player's level is too low", building: ALCHEMIST, gold: 9999 },
		{ why: "there is too little gold", building: TAVERN, gold: 99 },
		{ why: "the building is already open", building: TAVERN, gold: 9999, isOpen: true },
	])("$why", async ({ building, gold, isOpen = false }) => {
		const save = { global: { itemDict: { [GOLD]: gold } }, build: { builds: { [TAVERN]: { unlocks: isOpen } } } };
		const town = await newTown({ save });
		await town.buildings.StartUnlockBuild(building);
		expect([town.save.global.itemDict[GOLD], town.buildings.IsUnlocking(building)]).toEqual([gold, false]);
	});
});

test("another building opens in the same frame as the trader's building: the trader still comes immediately", async () => {
	const now = Date.UTC(2027, 0, 1);
	const town = await newTown({ now, save: { global: { playerLevel: 10 }, business: { leaveTime: now } } });
	// Neither call is awaited, so the smithy starts to open before the trader's building has been
	// announced.
	town.buildings.UnlockBuild(TRADER);
	town.buildings.UnlockBuild(SMITHY);
	await town.run(0.1);
	// A precision of -3 accepts any time less than 500 ms away from `now`.
	expect(town.save.business).toMatchObject({ comeInTime: expect.closeTo(now, -3), leaveTime: 0 });
});

test("the player buys a building in the frame in which two others are finished: the new building opens in time", async () => {
	const now = Date.UTC(2027, 0, 1);
	const builds = { [ALCHEMIST]: { timeStamp: now + 100 }, [SMITHY]: { timeStamp: now + 100 } };
	const town = await newTown({ now, save: { build: { builds } } });
	await town.run(0.2);
	// This check is still waiting for its requests when the purchase below starts. It must work
	// out the next end time after those requests, or it would overwrite the tavern's end time and
	// the timer would not open the tavern.
	town.buildings.CheckNeedUnlock();
	town.buildings.StartUnlockBuild(TAVERN);
	await town.run(4, 0.1);
	expect(town.save.build.builds[TAVERN].unlocks).toBe(true);
});

/** The tasks count a building only if it is announced after the tasks are loaded. */
test("a construction that ended while the game was closed is announced when all models are ready", async () => {
	const before = await newTown({ save: { global: { playerLevel: 2, itemDict: { [GOLD]: 9999 } } } });
	await before.buildings.StartUnlockBuild(ALCHEMIST);
	const town = await newTown({ storage: before.storage, now: before.clock.now() + MINUTE });
	expect(town.save.build.builds[ALCHEMIST].unlocks).toBe(true);
	// Recording starts after loading has already opened the building. The event is still heard
	// because the model holds the announcement back until its first update.
	const heard = town.recordEvents(FINISH);
	await town.run(0.1);
	expect(heard).toEqual([[FINISH, ALCHEMIST]]);
});

test("the device clock was a year ahead: constructions and batches still take their normal time", async () => {
	const now = Date.UTC(2027, 0, 1);
	const save = { global: { playerLevel: 2, itemDict: { [GOLD]: 9999 } } };
	// Times saved by this town's clock lie about a year ahead of the second town, far beyond the
	// twelve seconds it runs.
	const ahead = await newTown({ save, now: now + 365 * DAY });
	await ahead.buildings.UnlockBuild(TAVERN);
	await ahead.buildings.StartUnlockBuild(ALCHEMIST);
	await ahead.stores.AddCargo(TAVERN, 0, false);

	const town = await newTown({ storage: ahead.storage, now });
	await town.run(12, 0.1); // construction takes three seconds, production takes ten
	expect(town.save.build.builds[ALCHEMIST].unlocks).toBe(true);
	expect(town.save.buildStore.stores[TAVERN]).toMatchObject({
		cargoCounts: [[5, null]],
		cargoTimeStamps: [[null, null]],
	});
});
