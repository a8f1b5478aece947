import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";

const [TAVERN, ALCHEMIST] = [1, 2];
const UNLOCK_SEAT = 2;

test("in the window where the current task is done a mark shows the place, as long as there is something to do", async () => {
	const builds = { [TAVERN]: { unlocks: true }, [ALCHEMIST]: { unlocks: true } };
	const town = await newTown({ save: { build: { builds }, noviceTask: { taskId: UNLOCK_SEAT } } });
	await town.stores.AddStaff(TAVERN, 0, 1);
	const { MVCS } = await import("@/Core/MVVM/QKL_MVVM");
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	const novice = MVCS.Get((await import("@/Logics/MVCS/Model/M_NoviceTask")).M_NoviceTask);
	const { heros } = town.stores.GetStore(TAVERN);
	const isMarked = () => heros.flat().some(({ isShowGuide }) => isShowGuide);

	await town.open("WinBuildStore", { storeId: ALCHEMIST });
	expect([isMarked(), novice.CanShowFinger()], "the wrong store").toEqual([false, false]);
	BFW.UIMgr.Close("WinBuildStore");
	await town.run(1, 0.1);
	expect(novice.CanShowFinger()).toBe(true);

	await town.open("WinBuildStore", { storeId: TAVERN });
	expect([isMarked(), novice.CanShowFinger()]).toEqual([true, false]);
	await town.stores.UnlockHero(TAVERN, 0);
	await town.run(0.5, 0.1);
	expect([novice.isComplete, isMarked(), novice.CanShowFinger()]).toEqual([true, false, true]);
});
