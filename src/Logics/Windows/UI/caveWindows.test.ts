/*
 * Tests the cave window, where monsters are ordered and caught, and the list from which caught
 * monsters go into the arena. All tests share one town built from a busy save, and they change its
 * seats, monsters and limits. The order therefore matters: later tests find the seats and counts
 * that earlier ones left behind. Tests that need a certain amount of room or stock set it
 * themselves first.
 */
import { busySave } from "@tests/busySave";
import { CAVE, FAME } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { beforeAll, describe, expect, test, vi } from "vitest";
import type { Node } from "@/Engine/Scene/Node";
import { boxInWorld } from "@/Engine/Scene/Space";
import { EnumCaveMonsterSlotState } from "@/Logics/Defines/EnumCaveMonsterSlotState";

/** Id of the monster that the cave's first worker catches. */
const MONSTER = 1;
const { eProduce, eWaitProduce } = EnumCaveMonsterSlotState;

let town: Town;
beforeAll(async () => {
	town = await newTown({ save: busySave() });
	await town.startScene();
});

describe("the cave window", () => {
	// Opens the cave and finds one seat by the index of the worker's row and of the seat in it.
	// `part` searches the seat's node at each call, so it also sees changes after a tap.
	const seat = async (staff: number, index: number) => {
		const { ScrollView_List } = await town.open("WinBuildCave", { caveId: CAVE });
		const row = ScrollView_List.content?.children[staff];
		const node = row?.find("nodeMonster")?.children[index];
		const part = (name: string) => node?.find(name) as NonNullable<ReturnType<NonNullable<typeof node>["find"]>>;
		return { row, part };
	};
	// Counts only active nodes, so a cage that is merely hidden counts as removed. The cave window
	// must be open, since the cages are read from it.
	const cages = () => {
		const { Node_Monster } = town.window("WinBuildCave");
		return Node_Monster.children.filter(({ name, active }) => name === "nodeSeat" && active).length;
	};

	test("orders batches, which stand in cages on the ground until they are caught", async () => {
		const { part } = await seat(0, 2);
		await town.tap(part("btnAdd"));
		// The tap was on seat 2, but seat 1 was free and took the batch. Seat 2 therefore still
		// has its add button, and the second tap fills it.
		expect(part("btnAdd").active, "the batch goes to the first free seat, not to the tapped seat").toBe(true);
		await town.tap(part("btnAdd"));
		const { monsters } = town.caves.GetCave(CAVE);
		// The slice covers seats 1 and 2. One batch is in production while the next waits for it.
		expect([monsters[0].map(({ state }) => state).slice(1, 3), cages()]).toEqual([[eProduce, eWaitProduce], 2]);
		// Half a minute is enough for the first batch but not for the second, which now moves from
		// waiting to production. One cage is left.
		await town.run(32, 0.1);
		expect([monsters[0].map(({ state }) => state).slice(1, 3), cages()]).toEqual([[4, eProduce], 1]);
	});

	test("quick taps on a locked seat buy one seat", async () => {
		const { row, part } = await seat(0, 3);
		// Both taps start before either is awaited. Awaiting the first would let the purchase
		// finish, and the test would no longer cover quick taps.
		const taps = [town.tap(part("btnLock")), town.tap(part("btnLock"))];
		await Promise.all(taps);
		const { exp } = town.save.buildCave.caves[CAVE]; // grows by the price of the seat
		expect([exp, row?.find("nodeMonster")?.children.length]).toEqual([500, 5]);
	});

	test("opening another cave removes the cages of the previous cave", async () => {
		const { part } = await seat(2, 1);
		await town.tap(part("btnAdd"));
		// Without this check, the 0 at the end would also pass if no cage had ever appeared.
		expect(cages()).toBeGreaterThan(0);
		// The batch above was ordered in row 2. With a single staff entry, the next cave has no
		// such row.
		town.caves.GetCave(CAVE + 1).staffs.length = 1;
		await town.open("WinBuildCave", { caveId: CAVE + 1 });
		expect(cages()).toBe(0);
	});

	test("throwing away caught monsters also removes them from the arena's list", async () => {
		const { engine } = await import("@/Engine/Running");
		const { Floating_ItemOp } = await import("../Floating/Floating_ItemOp");
		const { part } = await seat(2, 0);
		// Adds up the free monsters of all kinds. The seat holds three caught monsters, so
		// throwing them away must lower the sum by exactly 3.
		const waiting = () =>
			Object.values(town.save.monster.monsterDic).reduce((sum, { freeCount }) => sum + freeCount, 0);
		const before = waiting();
		await town.tap(part("btnOp"));
		const [menu] = engine.scene.canvas.getComponentsInChildren(Floating_ItemOp);
		expect(menu.lb_repeat.text).toBe("取消自动");
		await town.tap(menu.btn_del.node);
		expect([menu.node.isLive, before - waiting()]).toEqual([false, 3]);
	});

	test("while a cave's picture is loading, no picture is shown instead of the previous cave's picture", async () => {
		const { BFW } = await import("@/Core/BaseFrameWork/BFW");
		await town.open("WinBuildCave", { caveId: CAVE });
		// The promise never settles, so the window stays in the loading state for as long as the
		// test looks at it. The cave opened before has already put a picture into the sprite.
		const loading = vi.spyOn(BFW.LoadMgr.ResourceBundle, "AsyncLoadAsset").mockReturnValue(new Promise(() => {}));
		const { Sprite_SpBg } = await town.open("WinBuildCave", { caveId: CAVE + 2 });
		expect(Sprite_SpBg.picture).toBeNull();
		loading.mockRestore();
		await town.open("WinBuildCave", { caveId: CAVE });
		expect(Sprite_SpBg.picture?.name).toContain("dragon_cave");
	});
});

describe("the list of monsters", () => {
	// Finds a row by the number in its node's name, and returns a function that looks up parts of
	// that row.
	const row = (index: number) => {
		const { ScrollViewLayout_List } = town.window("WinEnemyList");
		const node = ScrollViewLayout_List.node
			.find("view/content")
			?.children.find(({ name }) => name === `EnemyListItem_${index}`);
		return (part: string) => node?.find(part) as NonNullable<ReturnType<NonNullable<typeof node>["find"]>>;
	};

	test("each tap sends one monster into the arena, while there is room", async () => {
		const { monster } = town.save;
		// Leaves room for exactly two monsters, so the two taps below fill the arena.
		monster.monsterLimitCount = town.scene.MonsterCount + 2;
		const { Label_count } = await town.open("WinEnemyList");
		const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
		const { M_Game } = await import("@/Logics/MVCS/Model/M_Game");
		Get(M_Game).CheckNewerMission_MonsterPutOn(true); // The novice task highlights the button.
		await town.run(0.5, 0.1);
		expect(row(0)("nd_light_put").active).toBe(true);
		// Read before the taps, because the entry in the save changes with them.
		const { freeCount, fieldCount } = { ...monster.monsterDic[MONSTER] };
		await town.tap(row(0)("btn_put"));
		await town.tap(row(0)("btn_put"));
		expect(monster.monsterDic[MONSTER]).toMatchObject({ freeCount: freeCount - 2, fieldCount: fieldCount + 2 });
		expect(Label_count.text).toBe(`${monster.monsterLimitCount}/${monster.monsterLimitCount}`);
		// With a full arena, the row offers neither button nor the highlight.
		expect(["btn_put", "btn_get", "nd_light_put"].filter((part) => row(0)(part).active)).toEqual([]);
	});

	test("a monster sent while the window is still opening is counted", async () => {
		const { monster } = town.save;
		monster.monsterLimitCount = town.scene.MonsterCount + 1;
		const { Label_count, Button_close } = await town.open("WinEnemyList");
		// Taken from the first opening, because the button must be ready to tap as soon as the
		// window appears again.
		const put = row(0)("btn_put");
		await town.tap(Button_close.node);
		const { BFW } = await import("@/Core/BaseFrameWork/BFW");
		// Opens the window without waiting for it to finish, unlike `town.open`. The tap follows
		// as soon as the label is live.
		BFW.UIMgr.Open("WinEnemyList");
		await town.until(() => Label_count.node.isLive);
		await town.tap(put);
		expect(Label_count.text).toBe(`${monster.monsterLimitCount}/${monster.monsterLimitCount}`);
	});

	test("sells one more place in the arena, for gold or for an ad", async () => {
		const { monster, global } = town.save;
		monster.monsterLimitCount = 8;
		const { Button_kuojian, Button_ad, Label_price, Node_layout, Node_List } = await town.open("WinEnemyList");
		expect([Label_price.text, Button_ad.node.active]).toEqual(["2000", true]);
		const fame = global.itemDict[FAME] ?? 0;
		town.fingers.tap(Button_kuojian.node);
		await town.step(0.1);
		await town.tap(Button_kuojian.node); // a double tap must buy only one place
		expect([monster.monsterLimitCount, Button_ad.node.active]).toEqual([9, false]);
		expect(global.itemDict[FAME] - fame, "fame for the spent gold").toBeGreaterThanOrEqual(2000);
		// At 28 places nothing more is for sale, so the purchase area disappears and the list
		// takes over its space.
		monster.monsterLimitCount = 28;
		await town.open("WinEnemyList");
		await town.run(0.2, 0.1);
		expect(Node_layout.active).toBe(false);
		const [list, rows] = [Node_List, Node_List.find("view/content") as Node].map(boxInWorld);
		// y + height is the upper edge. The rows must begin at the top of the enlarged list.
		expect(rows.y + rows.height, "the list grows downwards").toBeCloseTo(list.y + list.height);
	});

	test("a missing monster: the button opens its cave", async () => {
		// The stock is changed directly in the save, so the game has to be told to refresh this
		// monster.
		town.save.monster.monsterDic[MONSTER].freeCount = 0;
		town.gameControl.RefreshMonsterByAddOrReduce(MONSTER);
		await town.open("WinEnemyList");
		await town.run(0.5, 0.1);
		await town.tap(row(0)("btn_get"));
		await town.run(1, 0.1);
		expect(town.window("WinBuildCave").Label_LbInfoLv.text).toBe("盘龙岛Lv.6");
		expect(() => town.window("WinEnemyList")).toThrow("not open");
	});
});
