import { expect, test, vi } from "vitest";
import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";
import { seeded } from "@/Engine/Headless/seeded";
import type { Node } from "@/Engine/Scene/Node";
import { busySave } from "./busySave";
import { newTown } from "./newTown";
import type { Town } from "./Town";

/** Time in which the last customers pay and the batches become ready, in seconds. */
const CLOSING_TIME = 90;
/** Time between the restart and the comparison, in seconds. */
const START_TIME = 10;
/**
 * Windows that only open at certain moments, and the window of the achievements, which opens with the tab that was
 * chosen last.
 */
const SKIPPED =
	/Test$|LevelUp$|ExchangeWorker$|GotWorker$|GameCG$|Guide|Offline$|OneFindTip$|SelectHero$|Sponsor$|Achive$/;
/** Remaining time in a text, for example "00:12:40". */
const COUNTDOWN = /(\d\d:)+\d\d/g;

test("a player closes the game and opens it again: the windows show the same as before", async () => {
	const town = await newTown({ save: busySave(20) });
	await town.enter();
	const { Player } = await import("./Climb/Player");
	const { Robot } = await import("./Robot/Robot");
	await new Player(town).buyAll();
	await new Robot(town, { random: seeded(1), pressed: new Map(), missed: new Map(), windows: new Set() }).play(120);
	const { closeSamples } = await import("@/Gallery/openSample");
	closeSamples(); // The window of the settings saves them when it closes.
	stopHeroes(town);
	await town.run(CLOSING_TIME, 0.1);
	await town.sendToBackground(0); // The game saves all changes when it goes to the background.
	const storage = new MemoryStorage(town.storageTexts);
	const now = town.clock.now();
	const before = await windowsAt(town, now + START_TIME * 1000);

	const again = await newTown({ storage, now });
	stopHeroes(again);
	await again.enter();
	expect(await windowsAt(again, now + START_TIME * 1000)).toEqual(before);
});

/** Stops the heroes and the monsters, because a restart changes their places. */
function stopHeroes({ scene }: Town): void {
	vi.spyOn(scene, "UpdateGame").mockReturnValue();
}

/** Waits until this time, then opens one window after the other. Returns what each window shows. */
async function windowsAt(town: Town, time: number): Promise<Record<string, string[]>> {
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { ScrollViewLayout } = await import("@/Components/ScrollView/ScrollViewLayout");
	const { M_Achievement } = await import("@/Logics/MVCS/Model/M_Achievement");
	const { closeSamples, openSample, windowKeys } = await import("@/Gallery/openSample");
	const { shownIn } = await import("./shownIn");
	Get(M_Achievement).UpdateSkill(); // Achievements with an unclaimed reward only get their bonus at the next start.
	closeSamples();
	await town.run((time - town.clock.now()) / 1000, 0.1);

	const windows: Record<string, string[]> = {};
	const look = async (key: string, data?: { storeId: number }) => {
		openSample(key, data);
		await town.run(1.5, 0.1);
		const node = BFW.UIMgr.GetWindow(key)?.Node as Node;
		for (const list of node.getComponentsInChildren(ScrollViewLayout)) list.ScrollToIndex(0);
		await town.run(0.2, 0.1);
		windows[`${key} ${data?.storeId ?? ""}`] = shownIn(node).map((line) => line.replace(COUNTDOWN, ""));
		closeSamples();
		await town.run(0.5, 0.1);
	};
	for (const key of windowKeys()) if (!SKIPPED.test(key)) await look(key);
	for (const id of Object.keys(town.save.buildStore.stores)) await look("WinBuildStore", { storeId: Number(id) });
	return windows;
}
