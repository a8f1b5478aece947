/*
 * Runs the HUD's two task items in a simulated town and checks what the player would see. Each
 * test gets its town, the task area and the models from `openHud`, then changes a model or taps a
 * node. Time moves only through the town's own calls, so a test lets some pass before it reads the
 * nodes again.
 */
import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";
import type { Node } from "@/Engine/Scene/Node";
import { boxInWorld } from "@/Engine/Scene/Space";

/**
 * The level decides which items exist: the tests use level 1 for the novice task alone and level 5
 * where they need the chest task. The models are returned too, so that a test can change a task
 * directly.
 */
async function openHud(playerLevel: number) {
	const town = await newTown({ save: { global: { playerLevel } } });
	const { WinHudTask_task } = await town.open("WinHud");
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { M_NoviceTask } = await import("@/Logics/MVCS/Model/M_NoviceTask");
	const { M_TaskBox } = await import("@/Logics/MVCS/Model/M_TaskBox");
	await town.run(0.3, 0.1);
	return { town, area: WinHudTask_task, novice: Get(M_NoviceTask), box: Get(M_TaskBox) };
}

test("the novice task: after a pause, a hand points at the button; a double tap pays the reward once", async () => {
	const { town, area, novice } = await openHud(1);
	const { lb_info, lb_reward, btn_get, btn_go, nd_hand } = area.GetNewTaskItem();
	expect([lb_info.text, lb_reward.text]).toEqual(["制作2批米酒<color=#3FFF83>（0/2）</c>", "300"]);
	// One child means that `WinHudTask` has not made the chest task's item, which it does only
	// after the chest system is unlocked.
	expect([area.node.children.length, btn_get.Interactable, btn_go.node.active]).toEqual([1, false, true]);

	await town.run(2.2, 0.1);
	expect(nd_hand.active).toBe(true);
	// This tap lands away from the button. It has to hide the hand merely because the screen was
	// touched.
	town.fingers.tap({ x: 10, y: 700 });
	await town.step(0.1);
	expect(nd_hand.active).toBe(false);

	novice.DoneCurTask();
	await town.run(0.3, 0.1);
	expect([btn_get.Interactable, btn_go.node.active]).toEqual([true, false]);
	// The first tap is not awaited, so the second one follows at once and meets the `isAsking`
	// guard of `NewPlayerTaskItem`. The label then shows 150 instead of 300 because the next task
	// has taken over the item.
	town.fingers.tap(btn_get.node);
	await town.tap(btn_get.node);
	expect([town.save.global.itemDict[2], lb_reward.text]).toEqual([500, "150"]);
});

test("the novice task is hidden only while the window of the chest task is open", async () => {
	const { town, area } = await openHud(5);
	const { node } = area.GetNewTaskItem();
	const { Node_btn } = await town.open("WinHud");
	const seen = [];
	for (const tab of ["Node_chest", "Auto_find", "Node_chest", "Auto_find"]) {
		await town.tap(Node_btn.find(tab) as Node);
		await town.run(0.5, 0.1);
		seen.push(node.active);
	}
	expect(seen).toEqual([false, true, false, true]);
});

test("the chest task shows its remaining time, and is hidden while a window covers the town", async () => {
	const { town, area, box } = await openHud(5);
	const { EnumTaskState } = await import("@/Logics/Defines/EnumTaskState");
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	const { node, lb_info, lb_time, nd_red, nd_compelte } = area.GetChestTaskItem();
	const task = box.taskbox as NonNullable<typeof box.taskbox>;
	const [{ desc, sProgeress }] = task.details;
	expect(lb_info.text).toContain(`${desc}<color=#3fff83>(${sProgeress})</color>`);

	// Gives the time label's text while it is visible, "done" if both marks are visible instead,
	// and false if neither is the case.
	const shownTime = async (state: typeof task.state, finishTimeStamp: number) => {
		Object.assign(task, { state, finishTimeStamp });
		box.UpdateWinTaskBox();
		await town.run(0.2, 0.1);
		return lb_time.node.active ? lb_time.text : nd_red.active && nd_compelte.active && "done";
	};
	expect(await shownTime(EnumTaskState.eWaitTimeOpen, 600)).toBe("10:00");
	expect(await shownTime(EnumTaskState.eOverTime, 600)).toBe("已超时");
	// A `finishTimeStamp` of 0 hides the time. The next line keeps 600 but still expects no time,
	// because a finished task shows its marks instead.
	expect(await shownTime(EnumTaskState.eUncomplete, 0)).toBe(false);
	expect(await shownTime(EnumTaskState.eWaitGet, 600)).toBe("done");

	await town.open("WinActivity");
	await town.run(0.5, 0.1);
	expect(node.active).toBe(false);
	BFW.UIMgr.Close("WinActivity");
	await town.run(0.5, 0.1);
	expect(node.active).toBe(true);
});

test("long goals of the chest task stay inside their background", async () => {
	const { town, area, box } = await openHud(5);
	const { lb_info, nd_pill } = area.GetChestTaskItem();
	const task = box.taskbox as NonNullable<typeof box.taskbox>;
	const goal = { desc: "灵溪剑门英雄在镇上花掉200000金币", sProgeress: "0/200000" } as (typeof task.details)[0];
	// Two rows make the text taller than one, so the second pass checks that the background grows
	// with it.
	for (const goals of [1, 2]) {
		task.details = Array(goals).fill(goal);
		box.UpdateWinTaskBox();
		await town.run(0.2, 0.1);
		const [words, ground] = [lb_info.node, nd_pill].map(boxInWorld);
		expect(words.y).toBeGreaterThan(ground.y);
		expect(words.y + words.height).toBeLessThan(ground.y + ground.height);
	}
});
