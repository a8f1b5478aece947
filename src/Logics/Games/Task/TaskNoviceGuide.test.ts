/*
 * Tests when the pointing hand of a novice task is visible. Each test builds a town whose save
 * names the current novice task, opens windows or buys things, and lets game time run. It then
 * compares the flags that place the hand, mostly `isShowGuide` of the slots in a store or cave,
 * with the expected sequence.
 */
import { ALCHEMIST, CATCHER, CAVE, GOLD, TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { SavePart } from "@tests/Town";
import { expect, test } from "vitest";

/**
 * These are ids of novice tasks, which the tests put into the save as `noviceTask.taskId`.
 */
const UNLOCK_SEAT = 2;
const SELL_GOODS = 3;
const RAISE_TAVERN = 6;
const CALL_HEROES = 4;
const UNLOCK_CARGO_SLOT = 206;
/** Id of the level task to unlock customer seats in the tavern. */
const UNLOCK_SEAT_OF_LEVEL = 3;

test("the task's window is open: the pointing hand points at a seat until the task is done", async () => {
	const builds = { [TAVERN]: { unlocks: true }, [ALCHEMIST]: { unlocks: true } };
	const town = await newTown({ save: { build: { builds }, noviceTask: { taskId: UNLOCK_SEAT } } });
	await town.stores.AddStaff(TAVERN, 0, 1);
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	const novice = Get((await import("@/Logics/MVCS/Model/M_NoviceTask")).M_NoviceTask);
	const { heros } = town.stores.GetStore(TAVERN);
	// Reads the flags anew on each call, so the same function serves before and after the
	// purchase.
	const isHandShown = () => heros.flat().some(({ isShowGuide }) => isShowGuide);

	await town.open("WinBuildStore", { storeId: ALCHEMIST });
	expect([isHandShown(), novice.CanShowFinger()], "the window of another store is open").toEqual([false, false]);
	BFW.UIMgr.Close("WinBuildStore");
	await town.run(1, 0.1);
	expect(novice.CanShowFinger()).toBe(true);

	await town.open("WinBuildStore", { storeId: TAVERN });
	// The two values swap: while the task's own window shows the hand at a seat, `CanShowFinger`
	// is false.
	expect([isHandShown(), novice.CanShowFinger()]).toEqual([true, false]);
	await town.stores.UnlockHero(TAVERN, 0);
	await town.run(0.5, 0.1);
	// The tavern's window is still open here, so it is the end of the task, not the closing of the
	// window, that removes the hand.
	expect([novice.isComplete, isHandShown(), novice.CanShowFinger()]).toEqual([true, false, true]);
});

test.each([
	{ way: "closes", next: [] },
	{ way: "shows another store and then closes", next: [ALCHEMIST] },
])(
	"the task's window $way, then the task is done: no pointing hand is left when the window opens again",
	async ({ next }) => {
		const builds = { [TAVERN]: { unlocks: true }, [ALCHEMIST]: { unlocks: true } };
		const town = await newTown({ save: { build: { builds }, noviceTask: { taskId: SELL_GOODS } } });
		await town.stores.AddStaff(TAVERN, 0, 1);
		const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
		const { BFW } = await import("@/Core/BaseFrameWork/BFW");
		const novice = Get((await import("@/Logics/MVCS/Model/M_NoviceTask")).M_NoviceTask);
		const [cargo] = town.stores.GetStore(TAVERN).cargos[0];

		await town.open("WinBuildStore", { storeId: TAVERN });
		// Stores the flag's current value. The same `cargo` object is read again at the end, when
		// its flag must have changed.
		const seen = [cargo.isShowGuide];
		// Opens the second store without closing the window first, so the tavern's slot must lose
		// its hand by a different path than in the first case.
		for (const storeId of next) await town.open("WinBuildStore", { storeId });
		BFW.UIMgr.Close("WinBuildStore");
		await town.run(1, 0.1);
		// The task ends while the window is closed, so no open window can clear the flag at this
		// moment.
		novice.DoneCurTask();
		await town.run(1, 0.1);
		await novice.GetTaskReward();
		await town.open("WinBuildStore", { storeId: TAVERN });
		expect([...seen, cargo.isShowGuide]).toEqual([true, false]);
	},
);

test("the pointing hand is hidden while a guide runs", async () => {
	const town = await newTown({ save: { noviceTask: { taskId: CALL_HEROES } } });
	const { GuideMgr } = (await import("@/Logics/Managers/Managers")).Managers;
	await town.open("WinHud");
	const seen = [town.player.mlight_power.Value];
	// The id is set before the guide starts and goes back to 0 before the guide finishes, so the
	// hand is read once before, once during and once after the guide.
	GuideMgr.CurMainGuideId = 1;
	GuideMgr.StartGuide(1);
	seen.push(town.player.mlight_power.Value);
	GuideMgr.CurMainGuideId = 0;
	GuideMgr.FinishGuide(1);
	expect([...seen, town.player.mlight_power.Value]).toEqual([true, false, true]);
});

test("task to raise a store's level: the pointing hand points at the cheapest seat or slot", async () => {
	const save: SavePart = {
		build: { builds: { [TAVERN]: { unlocks: true } } },
		noviceTask: { taskId: RAISE_TAVERN },
		global: { itemDict: { [GOLD]: 1000 } },
	};
	const town = await newTown({ save });
	await town.stores.AddStaff(TAVERN, 0, 1);
	await town.open("WinBuildStore", { storeId: TAVERN });
	const { cargos, heros, staffs } = town.stores.GetStore(TAVERN);
	// Lists every slot that has the hand, with its kind and price. A second hand anywhere in the
	// store would add an entry and fail the test.
	const handAt = () => {
		const kinds = { goods: cargos.flat(), seat: heros.flat(), staff: staffs };
		return Object.entries(kinds).flatMap(([kind, slots]) =>
			slots.filter(({ isShowGuide }) => isShowGuide).map(({ unlockPropCount }) => `${kind} ${unlockPropCount}`),
		);
	};
	const seen = [handAt()];
	// The three purchases cost 100 + 150 + 400 = 650, which the 1000 gold in the save covers.
	for (const buy of ["UnlockCargo", "UnlockHero", "UnlockHero"] as const) {
		await town.stores[buy](TAVERN, 0);
		await town.run(0.5, 0.1);
		seen.push(handAt());
	}
	// After the first purchase the next goods slot costs 500, so the seats for 150 and 400 come
	// first. Once both are bought, the goods slot for 500 is the cheapest again.
	expect(seen).toEqual([["goods 100"], ["seat 150"], ["seat 400"], ["goods 500"]]);
});

test("another task leads to the same store: the pointing hand of the novice task stays hidden", async () => {
	const save = { build: { builds: { [TAVERN]: { unlocks: true } } }, noviceTask: { taskId: UNLOCK_CARGO_SLOT } };
	const town = await newTown({ save });
	await town.stores.AddStaff(TAVERN, 0, 1);
	await town.startScene(0.1);
	// Imported only for its side effects, since nothing from it is used here.
	await import("@/Logics/Logics");
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	const { EnumGlobalEvent } = await import("@/Logics/Defines/EnumGlobalEvent");
	const { EnumTaskSystemType } = await import("@/Logics/Defines/EnumTaskSystemType");
	const isHandShown = () =>
		town.stores
			.GetStore(TAVERN)
			.cargos.flat()
			.some(({ isShowGuide }) => isShowGuide);
	// Returns whether the window is open at the end, whether the hand was visible after the first
	// 0.1 seconds, and whether it is visible at the end.
	const go = async (system: number, task: number) => {
		BFW.EventMgr.Emit(EnumGlobalEvent.eGotoBuildByTask, system, task);
		await town.step(0.1);
		const isShownEarly = isHandShown(); // checked before the window is open
		await town.run(1, 0.1);
		return [BFW.UIMgr.IsOpening("WinBuildStore"), isShownEarly, isHandShown()];
	};
	expect(await go(EnumTaskSystemType.eNovice, UNLOCK_CARGO_SLOT)).toEqual([true, false, true]);
	BFW.UIMgr.Close("WinBuildStore");
	await town.run(1, 0.1);
	// The level task opens the same window, so the last value shows that an open window alone does
	// not bring out the novice task's hand.
	expect(await go(EnumTaskSystemType.eLevel, UNLOCK_SEAT_OF_LEVEL)).toEqual([true, false, false]);
	// The window was not closed after the level task, so the hand must also return when the store
	// is already on screen.
	expect(await go(EnumTaskSystemType.eNovice, UNLOCK_CARGO_SLOT)).toEqual([true, false, true]);
});

test("the pointing hand shows the next free cage, and is hidden when all cages are full", async () => {
	const CATCH_MONSTERS = 301;
	const save: SavePart = {
		workersInfo: { workers: { [CATCHER]: { lv: 1, storeId: CAVE, skillLvs: [[1, 0]] } } },
		build: { builds: { [CAVE]: { unlocks: true } } },
		noviceTask: { taskId: CATCH_MONSTERS },
	};
	const town = await newTown({ save });
	const { caves } = town;
	await caves.AddStaff(CAVE, 0, CATCHER);
	await town.open("WinBuildCave", { caveId: CAVE });
	// Gives -1 when no cage has the hand, which is the expected last value.
	const handIndex = () => caves.GetCave(CAVE).monsters[0].findIndex(({ isShowGuide }) => isShowGuide);

	const seen = [handIndex()];
	// `AddMonster` gives undefined once no cage is free, which ends the loop. Three monsters fit,
	// so `seen` gets the first reading and three more.
	while ((await caves.AddMonster(CAVE, 0, false)) !== undefined) {
		await town.run(0.5, 0.1);
		seen.push(handIndex());
	}
	expect(seen).toEqual([0, 1, 2, -1]);
});
