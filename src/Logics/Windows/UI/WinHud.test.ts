/*
 * Plays through the main screen in a simulated town: taps go to real nodes, time moves in small
 * steps, and the checks read the open windows, the chosen tab and the player's state. Almost all
 * tests start with `openHud`, which builds a new town and returns helpers bound to it. Many tests
 * tap twice or too early on purpose, to prove that nothing is opened or paid for twice. Modules of
 * the game are imported inside the helpers and tests, after the town has been created.
 */
import { newTown } from "@tests/newTown";
import type { SavePart } from "@tests/Town";
import { describe, expect, test, vi } from "vitest";

/**
 * Id of the novice task that is active at the start of the test of the pointing hands.
 */
const ENTERTAIN_HEROES = 5;
/**
 * Ids of two tasks in `TPlayerLevelTask`. The "go" button leads to the HUD for `ENTERTAIN`, and to the tavern for
 * `UNLOCK_SEAT`.
 */
const [ENTERTAIN, UNLOCK_SEAT] = [1, 3];

/** Opens the HUD. Without a level in `save`, the player's level is high enough for all tabs. */
async function openHud(save: SavePart = {}) {
	// The later spread wins, so `{ global: { playerLevel: 3 } }` gives level 3, while a `global`
	// part without a level keeps 8. The inner spread is needed because the outer one would
	// otherwise replace the whole `global` part.
	const town = await newTown({ save: { ...save, global: { playerLevel: 8, ...save.global } } });
	await town.open("WinTop");
	const hud = await town.open("WinHud");
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	const { Toggle } = await import("@/Engine/Controls/Toggle");
	const tab = (name: string) => hud.Node_btn.find(name) as NonNullable<ReturnType<typeof hud.Node_btn.find>>;
	// Gives the name of the first tab whose toggle is on, or `undefined` if none is on.
	const chosen = () => hud.Node_btn.children.find((node) => node.getComponent(Toggle)?.isOn)?.name;
	// Leaves out the two windows that the setup itself opens, so an empty list means that the town
	// is visible.
	const open = () => BFW.UIMgr.GetOpeningWindowKeyList().filter((key) => !["WinHud", "WinTop"].includes(key));
	return { town, hud, tab, chosen, open, BFW };
}

describe("large windows", () => {
	test("opening a window closes the previous window; the bell leads back to the town", async () => {
		const { town, tab, chosen, open, BFW } = await openHud();
		await town.tap(tab("Node_active"));
		expect([open(), chosen(), town.control.isInHud]).toEqual([["WinActivity"], "Node_active", false]);
		await town.tap(tab("Node_active"));
		expect(open(), "a second tap on the same tab").toEqual(["WinActivity"]);

		await town.open("WinBuildStore", { storeId: 1 });
		await town.run(1, 0.1);
		expect([open(), chosen()], "a building has no tab").toEqual([["WinBuildStore"], "Auto_null"]);
		BFW.UIMgr.Close("WinBuildStore");
		await town.run(1, 0.1);
		expect([open(), chosen(), town.control.isInHud]).toEqual([[], "Auto_find", true]);

		await town.open("WinBuildStore", { storeId: 1 });
		await town.open("WinActivity");
		// The window opened last comes first in the list. The building stays open below the
		// activity window here, so the next tap has two windows to close.
		expect([open(), chosen()], "a tab opened over a building").toEqual([
			["WinActivity", "WinBuildStore"],
			"Node_active",
		]);
		await town.tap(tab("Auto_find"));
		expect([open(), chosen(), town.control.isInHud], "this tap does not call heroes").toEqual([[], "Auto_find", true]);
	});

	test("many quick taps on tabs: the last tap decides, even if a task opens another window", async () => {
		const { town, tab, chosen, open, BFW } = await openHud();
		const tapQuickly = async (...names: string[]) => {
			for (const name of names) {
				// Does not wait for the effects of the tap. The next tap comes after one step of
				// 0.1, while windows may still be opening or closing.
				town.fingers.tap(tab(name));
				await town.step(0.1);
			}
			await town.run(2, 0.1);
			return [open(), chosen(), town.control.isInHud];
		};
		expect(await tapQuickly("Node_active", "Auto_find", "Node_active", "Auto_find")).toEqual([[], "Auto_find", true]);

		await tapQuickly("Node_store");
		// Deliberately not awaited: the window is still being opened when the next taps arrive, as
		// if a task had opened it.
		BFW.UIMgr.Open("WinActivity");
		expect(await tapQuickly("Node_team", "Auto_find")).toEqual([[], "Auto_find", true]);
	});

	test("a window that loads slowly: the other tabs still work, and the late window does not open any more", async () => {
		const { town, tab, chosen, open, BFW } = await openHud();
		await town.startScene(0.1);
		// Keeps the real method before the spy replaces it. Otherwise the mock would call itself
		// without end.
		const { LoadWindowPrefab } = BFW.UIMgr;
		let arrive = () => {};
		// The promise runs its callback immediately, so `arrive` already is the function that
		// resolves it when the test goes on.
		const arrival = new Promise<void>((resolve) => {
			arrive = resolve;
		});
		vi.spyOn(BFW.UIMgr, "LoadWindowPrefab").mockImplementation(async (key) => {
			// Holds back a single window until `arrive` is called. The other windows load
			// normally.
			if (key === "WinActivity") await arrival;
			return LoadWindowPrefab.call(BFW.UIMgr, key);
		});
		await town.tap(tab("Node_active"));
		await town.tap(tab("Node_team"));
		await town.run(1, 0.1);
		expect([open(), chosen()]).toEqual([["WinWorker"], "Node_team"]);
		// The first tap leads from the worker window back to the town. The second tap comes when
		// the town is already visible, so it opens the hero search.
		for (let tap = 0; tap < 2; tap++) {
			await town.tap(tab("Auto_find"));
			await town.run(1, 0.1);
		}
		// Lets the delayed window finish loading. It must not push aside the hero search, which
		// the player chose later.
		arrive();
		await town.run(1, 0.1);
		expect([open(), chosen()]).toEqual([["WinSelectHero"], "Auto_find"]);
	});

	test("a tab whose window is still closing: a tap opens the window again", async () => {
		const { town, tab, chosen, open } = await openHud();
		await town.tap(tab("Node_team"));
		await town.open("WinBuildStore", { storeId: 1 });
		await town.tap(tab("Node_team")); // The window of this tab is still closing.
		await town.run(1, 0.1);
		expect([open(), chosen()]).toEqual([["WinWorker"], "Node_team"]);
	});
});

describe("the bell while the town is visible", () => {
	test("a double tap that leads back to the town does not call heroes", async () => {
		const { town, tab, open } = await openHud();
		await town.startScene(0.1);
		await town.open("WinTaskBox");
		// This tap closes the task box. The next one follows after only 0.1 and still belongs to
		// the way back, so the hero search must stay closed.
		town.fingers.tap(tab("Auto_find"));
		await town.run(0.1);
		await town.tap(tab("Auto_find"));
		await town.run(1, 0.1);
		expect(open()).toEqual([]);
	});

	test("calls three of six heroes for one point of power, even if the window closes early", async () => {
		const { town, hud, tab, open, BFW } = await openHud();
		await town.startScene(0.1);
		expect(hud.RichText_power.text).toContain("20</c>/20");
		expect([hud.Node_light.active, hud.Node_light_tip.active]).toEqual([true, false]);
		town.player.CheckPowerLight(true); // Some novice tasks point at the bell in this way.
		expect(hud.Node_light_tip.active).toBe(true);
		town.fingers.tap(tab("Auto_find"));
		await town.tap(tab("Auto_find")); // The second tap must not start a second search.
		// `failNotLoaded` never returns, so the type of the behavior has no `undefined` here, and
		// a missing window gives a clear error.
		const { Label_Title, Node_HeroContainer } = BFW.UIMgr.GetWindow("WinSelectHero")?.Behavior ?? failNotLoaded();

		const titles: string[] = [];
		// Card 0 is tapped three times: chosen, released and chosen again. The number of missing
		// heroes therefore goes 2, 1, 2, 1, 0, and the search is complete after the tap on card 2.
		for (const card of [0, 1, 0, 0, 2]) {
			town.fingers.tap(Node_HeroContainer.children[card]);
			titles.push(Label_Title.text);
			await town.step(0.02);
		}
		expect(titles).toEqual([2, 1, 2, 1, 0].map((count) => `请选择${count}位英雄`));
		await town.run(2, 0.1);
		// One search costs one point and brings three heroes: 20 - 1 = 19. The second search below
		// leads to 18 points and 6 heroes.
		expect([open(), town.player.Power, town.scene.HeroCount]).toEqual([[], 19, 3]);

		await town.tap(tab("Auto_find"));
		// All three taps come without a step between them, and the windows close right after. The
		// heroes must still arrive although the window had no time to finish. The container from
		// the first search is used again, so the window must keep its nodes between searches.
		for (const card of [0, 1, 2]) town.fingers.tap(Node_HeroContainer.children[card]);
		// The guide closes all windows in the same way.
		(await import("@/Logics/Commons/CommonHelper")).CommonHelper.CloseAllWindow();
		await town.run(2, 0.1);
		expect([open(), town.player.Power, town.scene.HeroCount]).toEqual([[], 18, 6]);
	});

	test('jumps after a tap on "go" of a task that needs heroes', async () => {
		const { town, hud, BFW } = await openHud();
		const { EnumGlobalEvent } = await import("@/Logics/Defines/EnumGlobalEvent");
		const { EnumTaskSystemType } = await import("@/Logics/Defines/EnumTaskSystemType");
		const jumps = async (task: number) => {
			BFW.EventMgr.Emit(EnumGlobalEvent.eGotoBuildByTask, EnumTaskSystemType.eLevel, task);
			// The bell waits 0.3 and then makes three jumps within 1. At 0.5 it is in the middle
			// of the first jump, and after 1 more, at 1.5, it is at rest again.
			await town.run(0.5, 0.1);
			const isUp = hud.Node_bell.y > 0;
			await town.run(1, 0.1);
			return [isUp, hud.Node_bell.y];
		};
		expect([await jumps(ENTERTAIN), await jumps(UNLOCK_SEAT)]).toEqual([
			[true, 0],
			[false, 0],
		]);

		BFW.EventMgr.Emit(EnumGlobalEvent.eGotoBuildByTask, EnumTaskSystemType.eLevel, ENTERTAIN);
		// At 0.6 the first jump is still running. `jumps` then looks at 1.1, during the third
		// jump, and at 2.1, when the bell must be back at 0.
		await town.run(0.6, 0.1);
		expect(await jumps(ENTERTAIN), "a second tap during the jump").toEqual([true, 0]);
	});

	test("without power: offers an ad, and takes only one ad card", async () => {
		const { town, tab } = await openHud({ global: { itemDict: { 4: 3 } } });
		// Takes away the power after the HUD has opened, so the tap on the bell finds 0 points and
		// leads to the ad.
		town.save.global.itemDict[3] = 0;
		await town.tap(tab("Auto_find"));
		const { Label_power, Label_count, Button_sure } = town.window("WinPowerAd");
		expect([Label_power.text, Label_count.text]).toEqual(["+5", "(10/10)"]);
		// Two taps follow each other without a pause, but one card pays: 3 - 1 = 2 cards are left,
		// and the power is 0 + 5 = 5.
		town.fingers.tap(Button_sure.node);
		await town.tap(Button_sure.node);
		expect([town.player.Power, town.player.GetItemCount(4)]).toEqual([5, 2]);
		expect(() => town.window("WinPowerAd")).toThrow("not open");
	});
});

test("only one pointing hand is visible, and no hand points under a window", async () => {
	const save = { build: { builds: { 1: { unlocks: true } } }, noviceTask: { taskId: ENTERTAIN_HEROES } };
	const { town, hud, BFW } = await openHud(save);
	const { NewPlayerTaskItem } = await import("@/Logics/Windows/Item/hud/NewPlayerTaskItem");
	const { EnumGlobalEvent } = await import("@/Logics/Defines/EnumGlobalEvent");
	const { EnumTaskSystemType } = await import("@/Logics/Defines/EnumTaskSystemType");
	const [task] = hud.Node_task.getComponentsInChildren(NewPlayerTaskItem);
	/** Waits long enough for the hands to appear, and returns the names of the visible hands. */
	const hands = async () => {
		await town.run(4, 0.1);
		// Each entry is either the name of the hand or `false`, and the filter removes the `false`
		// entries.
		return [hud.Node_light_tip.active && "bell", task.nd_hand.active && "task"].filter(Boolean);
	};
	expect(await hands()).toEqual(["bell"]);
	await town.open("WinBuildStore", { storeId: 1 });
	expect(await hands(), "the bell now leads back to the town").toEqual(["task"]);
	await town.open("WinLevel");
	expect(await hands(), "no hand points under a window").toEqual([]);
	BFW.UIMgr.Close("WinLevel");
	expect(await hands()).toEqual(["task"]);
	// The player now follows a level task, so the hand at the novice task must stay away while the
	// building is open. It does not come back after closing; the bell gets the hand instead.
	BFW.EventMgr.Emit(EnumGlobalEvent.eGotoBuildByTask, EnumTaskSystemType.eLevel, UNLOCK_SEAT);
	await town.open("WinBuildStore", { storeId: 1 });
	expect(await hands(), 'after a tap on "go" of another task').toEqual([]);
	BFW.UIMgr.Close("WinBuildStore");
	expect(await hands()).toEqual(["bell"]);

	await town.open("WinBuildStore", { storeId: 1 });
	const { M_NoviceTask } = await import("@/Logics/MVCS/Model/M_NoviceTask");
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	// Completes the novice task directly, so that the tap on `btn_get` can claim its reward and
	// move on to the next task.
	Get(M_NoviceTask).DoneCurTask();
	await town.run(1, 0.1);
	await town.tap(task.btn_get.node);
	BFW.UIMgr.Close("WinBuildStore");
	expect(await hands(), "the next task needs the tavern").toEqual(["task"]);
});

test("a locked tab shows the player level that it needs", async () => {
	const { town, hud, tab, open } = await openHud({ global: { playerLevel: 3 } });
	const { Managers } = await import("@/Logics/Managers/Managers");
	// The spy still calls the real method. `lastCall` holds the arguments of the latest message as
	// an array.
	const toast = vi.spyOn(Managers.FlutterMsgMgr, "ShowOneInCenter");
	await town.tap(tab("Node_active"));
	expect([open(), toast.mock.lastCall]).toEqual([[], ["4级解锁，请尽快升级！"]]);

	const seen = () => hud.Node_task.children.filter(({ active }) => active).map(({ name }) => name);
	expect(seen()).toEqual(["NewPlayerTaskItem"]);
	// Goes up one level at a time, from 3 to 5, and checks that each call raises the level by
	// exactly one. The chest task is visible after the second step.
	for (const level of [4, 5]) {
		await town.player.LevelUp();
		await town.run(0.2, 0.1);
		expect(town.player.Lv.lv).toBe(level);
	}
	expect(seen()).toEqual(["NewPlayerTaskItem", "ChestTaskItem"]);
	const { RedPointManager } = await import("@/Logics/Managers/RedPointManager/RedPointManager");
	expect(RedPointManager.GetRedPointValue("eChest_Red"), "a chest task waits to be started").toBe(1);
	await town.tap(tab("Node_active"));
	expect(open()).toContain("WinActivity");
});

/**
 * A function declaration is hoisted, so the tests above can use it. The return type `never` lets
 * it stand after `??` without changing the type of the value.
 */
function failNotLoaded(): never {
	throw new Error('The window "WinSelectHero" is not loaded. Open the hero search first.');
}

test("filling the town with one tap costs power for all heroes", async () => {
	const { town } = await openHud();
	await town.startScene(0.1);
	const { RichText_tip, Button_sure } = await town.open("WinOneFindTip");
	// Each point of power brings three heroes, so 24 heroes cost 24 / 3 = 8 points.
	expect(RichText_tip.text).toContain("消耗当前8点能量，快速招揽<color=#e53838>24</c> 名英雄");
	// The second tap must not pay again: 20 - 8 = 12 points are left, not 4.
	town.fingers.tap(Button_sure.node);
	await town.tap(Button_sure.node);
	expect([town.player.Power, town.scene.HeroCount]).toEqual([12, 24]);
});

test.each([
	{ playerLevel: 99, isAllDone: true, isOffered: true },
	{ playerLevel: 99, isAllDone: false, isOffered: false },
	{ playerLevel: 98, isAllDone: true, isOffered: false },
])(
	"the button that fills the town: player level $playerLevel, all novice tasks done: $isAllDone, visible: $isOffered",
	async (player) => {
		// Both conditions are needed: the rows change one of them at a time, and level 98 is still
		// too low.
		const { playerLevel, isAllDone, isOffered } = player;
		const { hud } = await openHud({ global: { playerLevel }, noviceTask: { isAllDone } });
		expect(hud.Node_onefind.active).toBe(isOffered);
	},
);

test("while a window is open, the small level display replaces the portrait", async () => {
	const { town } = await openHud({ global: { playerLevel: 2 } });
	const { Node_head, Node_movenode, Label_Lv, Label_exp, Label_gold, Button_enemy } = town.window("WinTop");
	expect([Label_Lv.text, Label_exp.text, Label_gold.text]).toEqual(["Lv.2", "0/4", "200"]);
	await town.tap(Button_enemy.node);
	expect(() => town.window("WinEnemyList"), "the arena opens at level 3").toThrow("not open");

	// Two windows lie on top of each other. Closing the upper one must keep the small display, and
	// the portrait returns when the last one closes.
	await town.open("WinCoinAd", 2);
	const offer = await town.open("WinPowerAd");
	await town.tap(offer.Button_close.node);
	expect([Node_head.active, Node_movenode.active]).toEqual([false, true]);
	await town.tap(town.window("WinCoinAd").Button_close.node);
	expect([Node_head.active, Node_movenode.active]).toEqual([true, false]);
});
