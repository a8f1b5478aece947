/*
 * Plays whole situations in a newly built town to check when guides start relative to windows, the
 * town and other events. Each test starts from its own save, triggers a guide through a model, a
 * store or the guide manager, and then lets time pass before it looks at the open windows or the
 * current guide.
 */
import { guidedSave } from "@tests/guidedSave";
import { TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";

test("the last level task is done in a store: the store stays open for a moment before the guide continues", async () => {
	const save = { ...guidedSave, build: { builds: { [TAVERN]: { unlocks: true } } } };
	const town = await newTown({ isGuided: true, save });
	await town.enter();
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	const { M_LevelTask } = await import("@/Logics/MVCS/Model/M_LevelTask");
	const open = () => ["WinBuildStore", "WinGuideDialog"].filter((key) => BFW.UIMgr.IsOpening(key));

	const { Button_Close } = await town.open("WinBuildStore", { storeId: TAVERN });
	Get(M_LevelTask).DoneCurTask();
	await town.run(0.5, 0.1);
	town.fingers.tap(Button_Close.node);
	await town.run(0.7, 0.1);
	// Only 1.2 seconds have passed since the task was done. The guide manager shows its mask and
	// waits 1.5 seconds before it closes windows, so the tap has no effect.
	expect(open(), "a tap cannot close the store").toEqual(["WinBuildStore"]);
	await town.run(2, 0.1);
	expect(open()).toEqual(["WinGuideDialog"]);
});

test("a store reaches a new level under the skill window: the guide starts after this window has closed", async () => {
	const unlocked = { build: { builds: { [TAVERN]: { unlocks: true } } } };
	const stores = { [TAVERN]: { level: 2, staffs: [1] } };
	const town = await newTown({ isGuided: true, save: { ...guidedSave, ...unlocked, buildStore: { stores } } });
	await town.enter();
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	await town.open("WinBuildStore", { storeId: TAVERN });
	await town.open("WinStoreSkill", TAVERN);
	// The upgrade happens while the skill window is open, so the guide manager only remembers the
	// building and level. Closing that window handles the upgrade again.
	town.stores.GetStore(TAVERN).AddExp(1600);
	await town.run(1, 0.1);
	expect(BFW.UIMgr.IsOpening("WinGuideDialog")).toBe(false);

	BFW.UIMgr.Close("WinStoreSkill");
	await town.until(() => BFW.UIMgr.IsOpening("WinGuideDialog"), 5);
});

test("a guide step begins before the town exists: the town opens at the place of the step", async () => {
	const [MARKET_GUIDE, TRADER_GUIDE] = [515000, 516000];
	const guide = {
		curMainGuideId: TRADER_GUIDE,
		curRecordMainGuideIdList: [MARKET_GUIDE, TRADER_GUIDE],
		curRecordSubGuideIdList: [MARKET_GUIDE + 4],
	};
	const town = await newTown({ isGuided: true, save: { guide, global: { playerLevel: 10 } } });
	const { Managers } = await import("@/Logics/Managers/Managers");
	Managers.GuideMgr.CheckFinishChestTask();
	await town.enter();
	// The chest event carries the id 514000, yet the guide from the save goes on, with step
	// 516001.
	expect(Managers.GuideMgr.CurSubGuideId).toBe(TRADER_GUIDE + 1);
	expect(town.scene.OffsetPos).toEqual({ x: -475, y: 466 });
});

test("a notice appears in the same frame in which a chest task is completed: the guide about the chest still starts", async () => {
	const CHEST_GUIDE = 514000;
	const town = await newTown({ isGuided: true, save: guidedSave });
	await town.enter();
	const { Managers } = await import("@/Logics/Managers/Managers");
	Managers.GuideMgr.CheckFinishChestTask();
	// Both calls send `eCheckGuideId` in one frame, first with 514000 and then with 512000. The
	// chest guide would be lost if the second id replaced the first.
	Managers.GuideMgr.CheckShowNoticeGuide();
	await town.run(0.5, 0.1);
	expect(Managers.GuideMgr.CurMainGuideId).toBe(CHEST_GUIDE);
});
