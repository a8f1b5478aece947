import { beforeAll, expect, test } from "vitest";
import type { Follower } from "./Guide/Follower";
import type { Save } from "./Guide/Save";
import { GOLD, TAVERN } from "./ids";
import { newTown } from "./newTown";
import type { Town } from "./Town";

/** Guides that are switched off: their conditions are never true. */
const ASLEEP = [511100, 512000];
/** Last of the guides that follow each other from the first start of the game. */
const OPENING = 506000;
/** Longest pause between two guide steps, in seconds. After a longer pause, no further guide step comes. */
const PATIENCE = 5;

let town: Town;
let follower: Follower;
/** Copies of the device's storage after each step of all guides. */
const saves: Save[] = [];

/** Starts the game for a new player, or with the storage of a saved guide step. */
async function enter(save?: Save, thinking?: number): Promise<void> {
	town = await newTown({ isGuided: true, storage: save?.storage, now: save && save.now + 60_000 });
	await town.enter();
	follower = new (await import("./Guide/Follower")).Follower(town, thinking);
}

async function runningGuide(): Promise<number> {
	const { Managers } = await import("@/Logics/Managers/Managers");
	return Managers.GuideMgr.CurMainGuideId;
}

beforeAll(async () => {
	await enter();
	await follower.follow(PATIENCE);
	saves.push(...follower.saves);
});

test("whoever taps only where the guide points has a tavern that earns money by itself, and something to do next", async () => {
	expect([town.save.guide.curMainGuideId, await runningGuide()]).toEqual([OPENING, 0]);
	const gold = () => town.save.global.itemDict[GOLD];
	// Sells the goods that the player ordered for the guide. Later gold comes only from automatic orders.
	await town.run(300, 0.1);
	const before = gold();
	await town.run(300, 0.1);
	expect(gold()).toBeGreaterThan(before);

	const { NewPlayerTaskItem } = await import("@/Logics/Windows/Item/hud/NewPlayerTaskItem");
	const [task] = town.window("WinHud").Node_task.getComponentsInChildren(NewPlayerTaskItem);
	expect([task.node.isLive, task.lb_info.text]).toEqual([true, expect.stringContaining("米酒")]);
});

test("whoever thinks for minutes before each tap finds everything that the guide speaks of, too", async () => {
	await enter(undefined, 200);
	await follower.follow(PATIENCE);
	expect([await runningGuide(), town.stores.GetStore(TAVERN).autoCount]).toEqual([0, 1]);
});

test("on the way through the levels every guide begins, and comes to its end", async () => {
	const tour = new (await import("./Guide/Tour")).Tour(town);
	await tour.riseToLast();
	saves.push(...tour.follower.saves);

	const { TMainGuide } = await import("@/Datas/TableConfig");
	const begun = [...town.save.guide.curRecordMainGuideIdList, ...ASLEEP];
	const missing = TMainGuide.Select(({ main_id }) => !begun.includes(main_id)).map(({ main_id }) => main_id);
	const { hidden } = tour.follower;
	expect({ missing, hidden, endless: await runningGuide() }).toEqual({ missing: [], hidden: [], endless: 0 });
});

test("who closes the game after any step is led on to the end, and never asked for what is done", async () => {
	const faults: string[] = [];
	for (const [place, save] of saves.entries()) {
		await enter(save);
		await follower.follow(PATIENCE).catch((error) => faults.push(`after ${save.step}: ${error}`));
		const guide = await runningGuide();
		if (guide) faults.push(`after ${save.step}: guide ${guide} hangs behind ${follower.steps.at(-1)}`);

		const done = saves.slice(0, place + 1).filter(({ hasDeed }) => hasDeed);
		const again = done.filter(({ step }) => follower.steps.includes(step)).map(({ step }) => step);
		if (again.length > 0) faults.push(`after ${save.step}: ${again} once more`);
	}
	expect(faults).toEqual([]);
});

test("who cannot pay for a lesson is told to save up for it", async () => {
	await enter(saves.find(({ step }) => step === 518004));
	town.save.global.itemDict[GOLD] = 0;
	await follower.follow(PATIENCE);
	expect([follower.steps.at(-1), await runningGuide()]).toEqual([518009, 0]);
});
