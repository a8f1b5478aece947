import { expect, test, vi } from "vitest";
import type { Node } from "@/Engine/Scene/Node";
import { busySave } from "./busySave";
import { guidedSave } from "./guidedSave";
import { newTown } from "./newTown";
import type { Town } from "./Town";

/** Windows whose contents change most while they are open. */
const WINDOWS = ["WinAchive", "WinBuildCave", "WinBuildStore", "WinEnemyList", "WinHeroList"];

/** Sends a monster to the arena, calls heroes, lets them shop and fight, and raises the player's level. */
async function changeTown(town: Town): Promise<void> {
	await town.gameControl.ExtendMonsterCount(true);
	await town.gameControl.PutInMonster(Number(Object.keys(town.save.monster.monsterDic)[0]));
	await town.scene.FindCreateHeroByAllPower();
	await town.run(10, 0.1);

	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { M_LevelTask } = await import("@/Logics/MVCS/Model/M_LevelTask");
	const tasks = Get(M_LevelTask);
	tasks.DoneCurTask();
	for (const { configId } of tasks.GetTaskInfo() ?? []) await tasks.GetTaskReward(configId);
	await town.player.LevelUp();
}

/** Stops the game clock, the models and the heroes, but not the windows. The returned function starts them again. */
async function stopTown(town: Town): Promise<() => void> {
	const { MVCS_Container } = await import("@/Core/MVVM/MVCS/MVCS_Container");
	const { SimulationServerCore } = await import("@/Logics/Managers/NetManager/SimulationServerCore");
	const spies = [vi.spyOn(MVCS_Container, "OnUpdate"), vi.spyOn(SimulationServerCore, "RunServerLogicUpdate")];
	for (const spy of spies) spy.mockImplementation(() => {});
	town.scene.PauseGame();
	return () => {
		town.scene.ResumeGame();
		for (const spy of spies) spy.mockRestore();
	};
}

test("a window that stays open while the town changes shows the same as after it has been opened again", async () => {
	const town = await newTown({ save: { ...busySave(12, 30), ...guidedSave } });
	await town.enter();
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	const { closeSamples, isOpen, openSample } = await import("@/Gallery/openSample");
	const { shownIn } = await import("./shownIn");
	for (const key of WINDOWS) {
		const open = async () => {
			openSample(key);
			await town.until(() => isOpen(key), 5);
		};
		const shown = async () => {
			await town.run(3, 0.1); // Some windows show new values gradually.
			return shownIn(BFW.UIMgr.GetWindow(key)?.Node as Node);
		};
		await open();
		await changeTown(town);
		const startTown = await stopTown(town);
		const before = await shown();
		closeSamples();
		await town.run(1, 0.1);
		await open();
		expect.soft(before, key).toEqual(await shown());
		closeSamples();
		await town.run(1, 0.1);
		startTown();
	}
});
