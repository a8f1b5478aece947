import { beforeAll, expect, test } from "vitest";
import { seeded } from "@/Engine/Headless/seeded";
import { DESIGN_SIZE } from "@/Engine/Scene/VisibleSize";
import type { Follower } from "./Guide/Follower";
import type { GuideSnapshot } from "./Guide/GuideSnapshot";
import { GOLD, TAVERN } from "./ids";
import { newTown } from "./newTown";
import type { Town } from "./Town";
import { MINUTE } from "./times";

/** Guides that are switched off: their conditions are never true. */
const DISABLED_GUIDES = [511100, 512000];
/** Last of the guides that follow each other from the first start of the game. */
const LAST_OPENING_GUIDE = 506000;
/** Time without a guide step after which the guide counts as finished, in seconds. */
const PATIENCE = 5;

let town: Town;
let follower: Follower;
/** Copies of the device's storage after each step of all guides. */
const snapshots: GuideSnapshot[] = [];
/** Saved guide progress of a player who has followed all guides without a disturbance. */
let guideProgress: Town["save"]["guide"];

/** Starts the game for a new player, or continues one minute after a snapshot. */
async function enter(snapshot?: GuideSnapshot, delay?: number): Promise<void> {
	town = await newTown({ isGuided: true, storage: snapshot?.storage, now: snapshot && snapshot.now + MINUTE });
	await town.enter();
	follower = new (await import("./Guide/Follower")).Follower(town, delay);
}

async function runningGuide(): Promise<number> {
	const { Managers } = await import("@/Logics/Managers/Managers");
	return Managers.GuideMgr.CurMainGuideId;
}

beforeAll(async () => {
	await enter();
	await follower.follow(PATIENCE);
	snapshots.push(...follower.snapshots);
});

test("a player who taps only where the guide points: the tavern then earns gold by itself, and the next task is visible", async () => {
	expect([town.save.guide.curMainGuideId, await runningGuide()]).toEqual([LAST_OPENING_GUIDE, 0]);
	const gold = () => town.save.global.itemDict[GOLD];
	// In these five minutes, the tavern sells the goods that the player ordered. All later gold comes from automatic
	// orders.
	await town.run(300, 0.1);
	const before = gold();
	await town.run(300, 0.1);
	expect(gold()).toBeGreaterThan(before);

	const { NewPlayerTaskItem } = await import("@/Logics/Windows/Item/hud/NewPlayerTaskItem");
	const [task] = town.window("WinHud").Node_task.getComponentsInChildren(NewPlayerTaskItem);
	expect([task.node.isLive, task.lb_info.text]).toEqual([true, expect.stringContaining("米酒")]);
});

test("a player who waits minutes before each tap can still do every guide step", async () => {
	await enter(undefined, 200);
	await follower.follow(PATIENCE);
	expect([await runningGuide(), town.stores.GetStore(TAVERN).autoCount]).toEqual([0, 1]);
});

test("a player who reaches all levels with guides: every guide begins, and every guide ends", async () => {
	const player = new (await import("./Guide/GuidedPlayer")).GuidedPlayer(town);
	await player.playAllGuides();
	snapshots.push(...player.follower.snapshots);

	const { TMainGuide } = await import("@/Datas/TableConfig");
	const begun = [...town.save.guide.curRecordMainGuideIdList, ...DISABLED_GUIDES];
	const missing = TMainGuide.Select(({ main_id }) => !begun.includes(main_id)).map(({ main_id }) => main_id);
	const { hiddenSteps } = player.follower;
	expect({ missing, hiddenSteps, endless: await runningGuide() }).toEqual({ missing: [], hiddenSteps: [], endless: 0 });
	guideProgress = town.save.guide;
});

test("a player with a slow device taps everywhere, and notices appear: the same guides come in the same order", async () => {
	await enter();
	const { GuideMgr } = (await import("@/Logics/Managers/Managers")).Managers;
	const { EnumGuide_TriggerGuideId, SYS_TRIGGER_CONDITION_EVENT } = await import(
		"@/Logics/Managers/GuideManager/GuideDefine"
	);
	const { step, fingers } = town;
	const random = seeded(1);
	town.step = async () => {
		const place = { x: random() * DESIGN_SIZE.width, y: random() * DESIGN_SIZE.height };
		if (GuideMgr.IsMainGuiding && random() < 0.3) fingers.tap(place);
		await step.call(town, 0.1 + 0.4 * random());
	};
	// Between two steps, the event for a new notice must not start a step.
	const { HideGuide } = GuideMgr;
	GuideMgr.HideGuide = async (stepId) => {
		await HideGuide.call(GuideMgr, stepId);
		await GuideMgr.HandleGuide(SYS_TRIGGER_CONDITION_EVENT, EnumGuide_TriggerGuideId.eShowNoticeMsg);
	};

	const player = new (await import("./Guide/GuidedPlayer")).GuidedPlayer(town);
	await player.follower.follow(PATIENCE);
	await player.playAllGuides();
	expect(town.save.guide).toEqual(guideProgress);
});

test("the game is closed after any guide step: the guide continues to its end, and repeats no step that is done", async () => {
	const faults: string[] = [];
	for (const [index, snapshot] of snapshots.entries()) {
		await enter(snapshot);
		await follower.follow(PATIENCE).catch((error) => faults.push(`closed after step ${snapshot.step}: ${error}`));
		const guide = await runningGuide();
		if (guide)
			faults.push(`closed after step ${snapshot.step}: guide ${guide} stops after step ${follower.steps.at(-1)}`);

		const { hiddenSteps } = follower;
		if (hiddenSteps.length > 0) faults.push(`closed after step ${snapshot.step}: steps ${hiddenSteps} are hidden`);

		const done = snapshots.slice(0, index + 1).filter(({ hasProgress }) => hasProgress);
		const again = done.filter(({ step }) => follower.steps.includes(step)).map(({ step }) => step);
		if (again.length > 0) faults.push(`closed after step ${snapshot.step}: steps ${again} are repeated`);
	}
	expect(faults).toEqual([]);
});

test("a player without enough gold for a skill is told to save gold", async () => {
	await enter(snapshots.find(({ step }) => step === 518004));
	town.save.global.itemDict[GOLD] = 0;
	await follower.follow(PATIENCE);
	expect([follower.steps.at(-1), await runningGuide()]).toEqual([518009, 0]);
});
