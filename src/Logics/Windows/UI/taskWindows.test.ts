/*
 * Plays the chest task and the daily tasks from progress to reward, and checks windows and save
 * side by side. Each test gets its own town at player level 5 without diamonds, so nothing carries
 * over between tests. Progress comes from calls of Managers.TaskMgr.HeroLeave or from DoneAllTask,
 * while rewards and confirmations are tapped in the windows. Time moves only when a test runs the
 * town.
 */
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { textIn } from "@tests/textIn";
import { beforeEach, expect, test } from "vitest";
import { EnumActivityType } from "@/Datas/TableConfig";
import type { Node } from "@/Engine/Scene/Node";

/**
 * Used below as a number of diamonds: just enough for one replacement at the price of 5.
 */
const FREE_OPENINGS = 5;
let town: Town;

beforeEach(async () => {
	town = await newTown({ save: { global: { playerLevel: 5, itemDict: { 1: 0 } } } });
});

test("a chest task: start, progress, chest, and opening the chest after its time", async () => {
	const { Managers } = await import("@/Logics/Managers/Managers");
	const window = await town.open("WinTaskBox");
	const { Node_Chest, Node_GetAward, Node_StartTask, Label_lb, TaskBoxGoal_ProgressItem0: goal } = window;
	const { Button_StartTask, Button_GetAward } = window;
	expect([Label_lb.text, goal.lb_progress.text]).toEqual(["开始（时间限制 10:00）", "0/3"]);
	// This hero leaves before the task has started and must not count, so the two heroes after the
	// start give 2/3 and not 3/3.
	Managers.TaskMgr.HeroLeave(1);
	await town.tap(Button_StartTask.node);
	for (let hero = 0; hero < 2; hero++) Managers.TaskMgr.HeroLeave(1);
	await town.run(1, 0.1);
	expect(Label_lb.text).toMatch(/^倒计时 09:5\d$/);
	expect(goal.lb_progress.text, "counts only heroes after the start").toBe("2/3");
	Managers.TaskMgr.HeroLeave(1);
	await town.run(0.2, 0.1);
	expect([Node_StartTask.active, Node_GetAward.active]).toEqual([false, true]);

	// Two quick taps must put only one chest, 999, on a seat.
	town.tap(Button_GetAward.node);
	await town.tap(Button_GetAward.node);
	await town.run(2, 0.1);
	expect(town.save.taskBox.boxId).toEqual([999]);
	expect(Node_GetAward.active, "the next task is not done yet").toBe(false);
	const [seat] = Node_Chest.children;
	const unlock = seat.find("btn_unlock") as Node;
	town.fingers.tap(unlock);
	await town.step(0.1);
	await town.tap(unlock); // a double tap must not offer to open the chest for diamonds
	expect(textIn(seat, "time")).toMatch(/^00:00:5\d$/);
	expect(() => town.window("WinTip"), "no offer to open the chest for diamonds").toThrow();
	// The countdown was below one minute, so 61 seconds are enough to finish it.
	await town.run(61, 0.5);
	await town.tap(seat.find("btn_box") as Node);
	await town.run(0.5, 0.1);
	expect(town.window("WinOpenChest")).toBeDefined();
	// The opened chest leaves null behind; the seat keeps its place in the array.
	expect(town.save.taskBox.boxId).toEqual([null]);
});

test.each([
	{ what: "replace the task", button: "Button_ReplaceTask" },
	{ what: "reset the task", button: "Button_ResetTask" },
] as const)(
	"a task completed while the window asks whether to $what: the player still gets the chest",
	async ({ button }) => {
		const { Managers } = await import("@/Logics/Managers/Managers");
		const { Node_GetAward, ...window } = await town.open("WinTaskBox");
		await town.tap(window.Button_StartTask.node);
		await town.tap(window[button].node);
		// All three heroes leave while the question is still open, so the task is done before the
		// player confirms. The confirmation must then leave task 999 and its chest alone.
		for (let hero = 0; hero < 3; hero++) Managers.TaskMgr.HeroLeave(1);
		await town.tap(town.window("WinTip").Button_sure.node);
		expect([town.save.taskBox.taskId, Node_GetAward.active]).toEqual([999, true]);
	},
);

test("replacing the chest task costs diamonds after the free replacements of the day", async () => {
	town.save.taskBox.freeResetBoxTaskCount = 1;
	const { Button_ReplaceTask } = await town.open("WinTaskBox");
	const seen: unknown[] = [];
	// The first round uses the last free replacement. The second costs 5 and fails with 0
	// diamonds. The third pays its 5 and ends with 0 again.
	for (const diamonds of [0, 0, FREE_OPENINGS]) {
		town.save.global.itemDict[1] = diamonds;
		await town.tap(Button_ReplaceTask.node);
		await town.run(0.5, 0.1);
		const { Label_suretip, Button_sure } = town.window("WinTip");
		// The time stamp only grows if the task was really replaced, which tells the refused round
		// from the others.
		const before = town.save.taskBox.nearResetTaskTimeStamp;
		const price = Label_suretip.text;
		await town.tap(Button_sure.node);
		await town.run(0.5, 0.1);
		seen.push([price, town.save.taskBox.nearResetTaskTimeStamp > before, town.save.global.itemDict[1]]);
	}
	expect(seen).toEqual([
		["刷新", true, 0],
		["刷新 5", false, 0],
		["刷新 5", true, 0],
	]);
});

test("claimed daily tasks give points, and enough points open a chest", async () => {
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { M_DailyTask } = await import("@/Logics/MVCS/Model/M_DailyTask");
	// This activity is not open, so the window shows the daily tasks instead.
	const { Node_ScrollBtn } = await town.open("WinActivity", { DefaultType: EnumActivityType.eTreasure });
	await town.run(0.5, 0.1);
	const page = Node_ScrollBtn.parent?.parent?.find("ActivityDailyTask") as Node;
	const rows = () => (page.find("nd_list/view/content") as Node).children;
	expect(rows()[0].find("btn_go")?.active).toBe(true);

	Get(M_DailyTask).DoneAllTask();
	await town.run(0.3, 0.1);
	// The first row is looked up again for each tap, because a claimed task gives up its place
	// there to the next one.
	for (let task = 0; task < 6; task++) await town.tap(rows()[0].find("btn_get") as Node);
	expect(textIn(page, "nd_activity_point/lb_cur_point")).toBe("当前活跃度：30");
	expect(town.save.dailyTask.isGetTaskReward.filter(Boolean)).toHaveLength(6);

	const [first, second] = (page.find("nd_activity_point/nd_point_pos") as Node).children;
	expect([first.find("light")?.active, second.find("light")?.active]).toEqual([true, false]);
	await town.tap(first.find("btn") as Node);
	// Six tasks give 30 points, enough for the first chest but not the second, so this tap must
	// bring no reward.
	await town.tap(second.find("btn") as Node);
	expect(town.save.dailyTask.isGetActivityReward).toEqual([true, false, false]);
});
