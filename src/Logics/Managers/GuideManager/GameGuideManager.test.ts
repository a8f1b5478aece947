import { guidedSave } from "@tests/guidedSave";
import { TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";

test("who does a level's last task in a store sees what it has brought before the guide leads on", async () => {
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
	expect(open(), "taps wait as well").toEqual(["WinBuildStore"]);
	await town.run(2, 0.1);
	expect(open()).toEqual(["WinGuideDialog"]);
});

test("what a risen store offers is shown when its skills no longer cover it", async () => {
	const unlocked = { build: { builds: { [TAVERN]: { unlocks: true } } } };
	const stores = { [TAVERN]: { level: 2, staffs: [1] } };
	const town = await newTown({ isGuided: true, save: { ...guidedSave, ...unlocked, buildStore: { stores } } });
	await town.enter();
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	await town.open("WinBuildStore", { storeId: TAVERN });
	await town.open("WinStoreSkill", { Data: TAVERN });
	town.stores.GetStore(TAVERN).AddExp(1600);
	await town.run(1, 0.1);
	expect(BFW.UIMgr.IsOpening("WinGuideDialog")).toBe(false);

	BFW.UIMgr.Close("WinStoreSkill");
	await town.until(() => BFW.UIMgr.IsOpening("WinGuideDialog"), 5);
});

test("a lesson that goes on before there is a town shows its place there", async () => {
	const [MARKET_LESSON, TRADER_LESSON] = [515000, 516000];
	const guide = {
		curMainGuideId: TRADER_LESSON,
		curRecordMainGuideIdList: [MARKET_LESSON, TRADER_LESSON],
		curRecordSubGuideIdList: [MARKET_LESSON + 4],
	};
	const town = await newTown({ isGuided: true, save: { guide, global: { playerLevel: 10 } } });
	const { Managers } = await import("@/Logics/Managers/Managers");
	Managers.GuideMgr.CheckFinishChestTask();
	await town.enter();
	expect(Managers.GuideMgr.CurSubGuideId).toBe(TRADER_LESSON + 1);
	expect(town.scene.OffsetPos).toEqual({ x: -475, y: 466 });
});
