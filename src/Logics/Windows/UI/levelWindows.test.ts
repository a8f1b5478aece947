/*
 * Tests how the player rises through the levels: tasks and their rewards, the level windows, and
 * what each level unlocks. Each test starts its own town at a chosen level with no gold, so
 * amounts of gold can be compared without a starting balance. Modules are imported after the town
 * exists, since they belong to it. Two tests start a second town from the storage of the first,
 * which stands for closing and reopening the game.
 */
import { GOLD } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { textIn } from "@tests/textIn";
import { expect, test } from "vitest";
import type { Node } from "@/Engine/Scene/Node";
import { boxInWorld } from "@/Engine/Scene/Space";

const LAST_LEVEL = 100;

async function playerOf(playerLevel: number) {
	const town = await newTown({ save: { global: { playerLevel, itemDict: { [GOLD]: 0 } } } });
	await town.run(0.3, 0.1);
	return { town, ...(await modulesOf()) };
}

/** Imports the modules of the current town. Each town has its own copies of all modules. */
async function modulesOf() {
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { M_LevelTask } = await import("@/Logics/MVCS/Model/M_LevelTask");
	const tables = await import("@/Datas/TableConfig");
	return { tasks: Get(M_LevelTask), tables };
}

/**
 * The first tap isn't awaited, so the second comes before its effects are finished. Callers use
 * this to show that a double tap pays or rises only once.
 */
async function tapTwice(town: Town, node: Node): Promise<void> {
	town.tap(node);
	await town.tap(node);
}

function rowsOf(list: Node): readonly Node[] {
	return (list.find("view/content") as Node).children;
}

/**
 * Skips other items. For example, 100 gold, 5 of another item and 50 gold give 150.
 */
function goldIn(amounts: readonly (readonly [id: number, count: number])[]): number {
	return amounts.reduce((sum, [id, count]) => (id === GOLD ? sum + count : sum), 0);
}

test("each task pays once; after all rewards are claimed, the player can reach the next level", async () => {
	const { town, tasks, tables } = await playerOf(3);
	// The row of level 3 holds the reward for leaving that level, and the row of level 4 holds the
	// new title.
	const [before, after] = [3, 4].map((level) => tables.TPlayerLevelConfig.row(level));
	const { Node_task_list, Node_progress, Button_level, Label_progress_val, RichText_lv } = await town.open("WinLevel");
	expect(Label_progress_val.text).toBe("进阶职称(0/4)");
	expect([Node_progress.active, Button_level.node.active]).toEqual([true, false]);
	expect(RichText_lv.text).toContain(`[${after.desc}]`);

	tasks.DoneCurTask();
	await town.run(0.3, 0.1);
	expect([Node_progress.active, Button_level.node.active]).toEqual([false, true]);
	// The button is already visible when the tasks are done, but a tap has no effect while rewards
	// are unclaimed.
	await town.tap(Button_level.node);
	expect(town.player.Lv.lv, "the rewards must be claimed first").toBe(3);

	for (const row of rowsOf(Node_task_list)) await tapTwice(town, row.find("btn_get") as Node);
	// Each task has a single reward pair, so the list of pairs can go straight to `goldIn`. A
	// reward paid twice would exceed this sum.
	const paid = goldIn(tables.TPlayerLevelTask.Select(({ level }) => level === 3).map(({ reward }) => reward));
	expect(town.save.global.itemDict[GOLD]).toBe(paid);
	const stampSizes = rowsOf(Node_task_list).map((row) => row.find("sp_get")?.scaleX);
	// A scale of 1 is the stamp's resting size, and there is one stamp for each of the four tasks.
	expect(stampSizes, "the stamps of the claimed rewards have fallen once").toEqual([1, 1, 1, 1]);

	// A second rise would end at level 5 and add another reward.
	await tapTwice(town, Button_level.node);
	expect([town.player.Lv.lv, town.save.global.playerLevel]).toEqual([4, 4]);
	expect(town.save.global.itemDict[GOLD]).toBe(paid + goldIn(before.reward_item));
	expect(() => town.window("WinLevel")).toThrow("not open");

	expect(town.window("WinLevelReward").RichText_lv.text).toContain(`【${after.desc}】`);
});

test("the hint about new buildings disappears after the last building", async () => {
	// Level 16 still has a building ahead of it and level 17 has none, so the pair covers both
	// sides of the limit.
	const { town } = await playerOf(16);
	const isPromised = [];
	for (const level of [16, 17]) {
		town.player.Lv.lv = level;
		isPromised.push((await town.open("WinLevel")).Node_promise.active);
	}
	expect(isPromised).toEqual([true, false]);
});

test("the window for a new level shows all rewards, and can be closed only after that", async () => {
	const { town, tables } = await playerOf(21);
	for (const level of [21, 13]) {
		town.player.Lv.lv = level;
		const { Button_close, Node_reward } = await town.open("WinLevelReward");
		// The close button stays hidden while the rewards appear. It is tapped only after the wait
		// below.
		expect(Button_close.node.active).toBe(false);
		await town.run(1.5, 0.1);
		const counts = Node_reward.children.filter(({ active }) => active).map((cell) => textIn(cell, "quality/count"));
		// The rewards come from the level that the player has left: level 21 shows those of row
		// 20, and level 13 those of row 12.
		expect(counts).toEqual(tables.TPlayerLevelConfig.row(level - 1).reward_item.map(([, count]) => `X${count}`));
		await town.tap(Button_close.node);
		expect(() => town.window("WinLevelReward")).toThrow("not open");
	}
});

test("a worker among the rewards of a level is visible without scrolling", async () => {
	const { town, tables } = await playerOf(10);
	const { Node_reward } = await town.open("WinLevel");
	const { item_id } = tables.TWorker.row(15);
	const [line, cells] = [boxInWorld(Node_reward), rowsOf(Node_reward).filter(({ active }) => active)];
	expect(textIn(cells[5], "name")).toBe(tables.TItem.row(item_id).name);
	// Compares right edges in world space. The sixth cell may touch the edge of the visible line
	// but not pass it.
	expect(boxInWorld(cells[5]).x + boxInWorld(cells[5]).width).toBeLessThanOrEqual(line.x + line.width);
});

test("each level unlocks its buildings and systems", async () => {
	const { town, tables } = await playerOf(1);
	const { engine } = await import("@/Engine/Running");
	const { GameBuildItem } = await import("../Item/Game/GameBuildItem");
	const { SystemUnlockItem } = await import("../Item/hud/SystemUnlockItem");
	await town.startScene(0.1);
	await town.open("WinHud");
	const { canvas } = engine.scene;
	const buildings = canvas.getComponentsInChildren(GameBuildItem);
	const covers = canvas.getComponentsInChildren(SystemUnlockItem);
	// The loop ends at the highest level that any building needs, so at the end no building may be
	// locked.
	const last = Math.max(...tables.TBuilding.rows().map(({ unlock_level }) => unlock_level));
	// Without any covers, the comparison of systems below would pass with two empty lists.
	expect(covers.length).toBeGreaterThan(0);
	for (let level = 1; level <= last; level++) {
		expect(town.player.Lv.lv).toBe(level);
		const shutBuildings = buildings
			.filter(({ nd_level_lock }) => nd_level_lock.active)
			.map(({ lb_level_lock }) => lb_level_lock.text);
		const { TBuilding, TSystem } = tables;
		const later = TBuilding.Select(({ unlock_level }) => unlock_level > level);
		// Sorted on both sides, because the scene and the table may list the buildings in
		// different orders. At level 4, a building with unlock level 5 must show "5级", while one
		// with unlock level 4 must be open.
		expect(shutBuildings.sort()).toEqual(later.map(({ unlock_level }) => `${unlock_level}级`).sort());
		const shutSystems = covers.filter(({ node }) => node.active).map(({ systemId }) => systemId);
		// Needs no sorting, as both lists follow the order of `covers`.
		expect(shutSystems).toEqual(
			covers.map(({ systemId }) => systemId).filter((system) => TSystem.row(system).unlock_level > level),
		);
		// Raises the level directly, without tasks or rewards, and so prepares the next round's
		// check.
		await town.player.LevelUp();
		await town.run(0.3, 0.1);
	}
});

test("a reward claimed just before the game was closed is paid and stays claimed", async () => {
	const { town, tasks, tables } = await playerOf(1);
	tasks.DoneCurTask();
	const [{ configId }] = tasks.GetTaskInfo() ?? [];
	tasks.GetTaskReward(configId); // not awaited, because the game is closed before the answer comes
	// The new town reads what the first one had stored up to this moment. The claim must therefore
	// already be in the storage.
	const again = await newTown({ storage: town.storage });
	await again.run(0.3, 0.1);
	const { reward } = tables.TPlayerLevelTask.row(configId);
	expect(again.save.global.itemDict[GOLD]).toBe(goldIn([reward]));
	// Has to come after the second town is created. The `tasks` from above still belong to the
	// first town and would not show what was loaded.
	const now = (await modulesOf()).tasks;
	expect(now.GetTaskInfo()?.[0]).toMatchObject({ isComplete: true, isGet: true });
	expect(await now.GetTaskReward(configId)).toBe(false);
});

test('the "go" button of a task closes the window and sends an event with the task', async () => {
	const { town, tasks } = await playerOf(1);
	const { EnumGlobalEvent } = await import("@/Logics/Defines/EnumGlobalEvent");
	const { EnumTaskSystemType } = await import("@/Logics/Defines/EnumTaskSystemType");
	const { Node_task_list } = await town.open("WinLevel");
	// Recording starts before the tap, or the event would be missed.
	const heard = town.recordEvents(EnumGlobalEvent.eGotoBuildByTask);
	await town.tap(rowsOf(Node_task_list)[1].find("btn_go") as Node);
	expect(() => town.window("WinLevel")).toThrow("not open");
	// The first element of each record is dropped, and the rest must name the task in the tapped
	// row, which has index 1.
	expect(heard.map(([, ...args]) => args)).toEqual([[EnumTaskSystemType.eLevel, tasks.GetTaskInfo()?.[1].configId]]);
});

test("at the last level, the window shows only the title", async () => {
	const { town, tables } = await playerOf(LAST_LEVEL);
	const { Node_player, Node_Full, Label_lv2 } = await town.open("WinLevel");
	expect([Node_player.active, Node_Full.active]).toEqual([false, true]);
	expect(Label_lv2.text).toBe(`获得【${tables.TPlayerLevelConfig.row(LAST_LEVEL).desc}】荣誉称号！`);
});

test("after a new level, the top bar counts the tasks from 0, even if they were done before", async () => {
	const { town, tables } = await playerOf(1);
	// Fulfils the tasks of level 2 while the player is still at level 1. This progress is stored
	// and must not count later.
	for (const { target_type, target_num } of tables.TPlayerLevelTask.Select(({ level }) => level === 2)) {
		town.tasks.UpdateTaskValue(target_num, target_type, null, 1);
	}
	const again = await newTown({ storage: town.storage });
	const { Label_exp } = await again.open("WinTop");
	// Only now do the tasks of level 2 become current, so the bar must show none of the four as
	// done.
	await again.player.LevelUp();
	await again.run(0.3, 0.1);
	expect(Label_exp.text).toBe("0/4");
});

test("the talk about a new level: one line per tap, then the chest", async () => {
	const { town, tables } = await playerOf(2);
	const { Button_back, Label_Info } = await town.open("WinLevelUp", 1);
	// The talk with id 1 consists of these two lines, so the second tap has no further line to
	// show and leads to the chest.
	const [first, second] = [1, 2].map((line) => tables.TLevelChatConfig.row(line).centent);
	expect(Label_Info.text).toBe(first);
	await town.tap(Button_back.node);
	expect(Label_Info.text).toBe(second);
	await town.tap(Button_back.node);
	expect(town.window("WinOpenChest")).toBeDefined();
	expect(() => town.window("WinLevelUp")).toThrow("not open");

	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	// Uses the window manager directly, because this window is not expected to stay open and give
	// access to its parts.
	BFW.UIMgr.Open("WinLevelUp", 0);
	await town.run(0.5, 0.1);
	expect(() => town.window("WinLevelUp"), "there is no talk with the id 0").toThrow("not open");
});
