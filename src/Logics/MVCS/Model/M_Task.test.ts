/*
 * Plays through the chest, daily, novice and level tasks in simulated towns, with attention to
 * restarts, clock changes and repeated claims. A test creates a town, gets its models with
 * `modelsOf`, acts on them, lets game time pass with `run`, and then checks the live models or the
 * save data. A restart is a second town that gets the `storage` of the first one, often with a
 * later `now`. The model classes are imported dynamically when a town exists, and the imports here
 * take only their types.
 */
import { ALCHEMIST, GOLD } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { DAY } from "@tests/times";
import { expect, test } from "vitest";
import { EnumHttpUrl } from "@/Datas/TableConfig";
import { EnumTaskState } from "@/Logics/Defines/EnumTaskState";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import type { C_TaskBox } from "../Control/C_TaskBox";
import type { M_DailyTask } from "./M_DailyTask";
import type { M_LevelTask } from "./M_LevelTask";
import type { M_NoviceTask } from "./M_NoviceTask";
import type { M_Task } from "./M_Task";
import type { M_TaskBox } from "./M_TaskBox";

const { eTaskBox, eDaily, eNovice } = EnumTaskSystemType;
const ACTIVITY = 7;
/**
 * Local time, so that `NOON + DAY / 2` is midnight, when the daily tasks change.
 */
const NOON = new Date(2027, 3, 5, 12).getTime();

interface Models {
	tasks: M_Task;
	daily: M_DailyTask;
	novice: M_NoviceTask;
	level: M_LevelTask;
	box: M_TaskBox;
	control: C_TaskBox;
}

/**
 * `Get` is not told which town is meant, so call this after `newTown` and before the next town is
 * created. The town is only needed to let time pass.
 */
async function modelsOf(town: Town): Promise<Models> {
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	await town.run(0.2, 0.1); // waits until tasks that have already reached their goal are completed
	return {
		tasks: Get((await import("./M_Task")).M_Task),
		daily: Get((await import("./M_DailyTask")).M_DailyTask),
		novice: Get((await import("./M_NoviceTask")).M_NoviceTask),
		level: Get((await import("./M_LevelTask")).M_LevelTask),
		box: Get((await import("./M_TaskBox")).M_TaskBox),
		control: Get((await import("../Control/C_TaskBox")).C_TaskBox),
	};
}

test("new daily tasks are chosen once a day, also at midnight and after weeks without playing", async () => {
	const town = await newTown({ now: NOON });
	const { daily } = await modelsOf(town);
	const ids = daily.taskInfo.map(({ configId }) => configId);
	expect(new Set(ids).size).toBe(24);
	daily.DoneAllTask();
	await daily.GetTaskReward(ids[0]);

	// This is 10 seconds before midnight, still on the same day, so the 5 points of the claimed
	// task must survive the restart. The run of 20 seconds below then crosses midnight.
	const late = await newTown({ storage: town.storage, now: NOON + DAY / 2 - 10_000 });
	expect(late.save.dailyTask.activityPoint).toBe(5);
	const { tasks } = await modelsOf(late);
	const before = [...tasks.GetTasks(eDaily).keys()];
	await late.run(20, 0.5);
	expect(late.save.dailyTask).toMatchObject({ activityPoint: 0, taskIds: late.save.task.taskInfo[eDaily]?.ids });
	expect(late.save.task.taskInfo[eDaily]?.isCompletes).not.toContain(true);
	// The counter in `M_Task` gives each added task a new uuid. An old uuid in this list would
	// therefore be a task of yesterday that still counts, even if the same config id was chosen
	// twice.
	const after = [...tasks.GetTasks(eDaily).keys()];
	expect(after).toHaveLength(24);
	expect(after.filter((uuid) => before.includes(uuid))).toEqual([]);

	// No midnight passes while this town runs, so the new time stamp shows that the tasks were
	// chosen during loading.
	const weeksLater = await newTown({ storage: late.storage, now: NOON + 30 * DAY });
	expect(weeksLater.save.task.taskInfo[eDaily]?.timeStamp).toBeGreaterThanOrEqual(NOON + 30 * DAY);
});

test("a chest task with two goals: the progress of each goal is saved", async () => {
	const first = await newTown();
	const { TTaskBoxInfo } = await import("@/Datas/TableConfig");
	const [{ id: task_id }] = TTaskBoxInfo.Select(({ task_list_id }) => task_list_id.length === 2);
	// The direct request changes only the save data. The live task with two goals appears when the
	// next town loads it.
	await first.request(EnumHttpUrl.eTaskCreateForTaskBox, { task_id });

	const town = await newTown({ storage: first.storage });
	const [one, other] = (await modelsOf(town)).box.taskbox?.details ?? [];
	one.UpdateValue(one.total);
	other.UpdateValue(1);
	// Progress goes through `RequestSavedLater`, so time must pass before the save data is
	// checked.
	await town.run(1.1, 0.1);
	expect(town.save.task.taskInfo[eTaskBox]?.values).toEqual([one.total, 1]);

	const { taskbox } = (await modelsOf(await newTown({ storage: town.storage }))).box;
	expect(taskbox?.details.map(({ value }) => value)).toEqual([one.total, 1]);
	// The first goal was restored as full, so filling the second one must complete the task.
	taskbox?.details[1].UpdateValue(other.total);
	expect(taskbox?.state).toBe(EnumTaskState.eWaitGet);
});

test("a chest task whose time ran out while the game was closed: a second try can complete the task", async () => {
	const town = await newTown({ now: NOON });
	const { control, box } = await modelsOf(town);
	control.StartTask();
	box.taskbox?.details[0].UpdateValue(1);
	await town.run(1, 0.1);

	// The task has 10 minutes, so after a day its time is over.
	const later = await newTown({ storage: town.storage, now: NOON + DAY });
	const models = await modelsOf(later);
	expect(models.box.taskbox?.state).toBe(EnumTaskState.eOverTime);
	expect(later.save.taskBox.isReport).toBe(true);
	models.control.ResetTask();
	expect(models.box.taskbox).toMatchObject({ state: EnumTaskState.eUncomplete, CountDown_Min: "10:00" });
	expect(models.box.taskbox?.details[0].value).toBe(0);

	models.box.AccomplishTask();
	await later.run(1, 0.1);
	// The restart shows that the completion of the second try was saved, and that the old timeout
	// does not win over it.
	const again = await modelsOf(await newTown({ storage: later.storage, now: NOON + DAY }));
	expect(again.box.taskbox?.state).toBe(EnumTaskState.eWaitGet);
});

test("the device clock was a year ahead: the chest task and the chest still take their normal time", async () => {
	const ahead = await newTown({ now: NOON + 365 * DAY, save: { taskBox: { boxId: [1], unlockTime: [600] } } });
	const { control, box } = await modelsOf(ahead);
	control.StartTask();
	if (box.treasureChests[0]) await control.UnlockChest(box.treasureChests[0]);

	// The clock is now a year before the saved start times. Simple subtraction would leave a year
	// plus 10 minutes. Both must have about 600 seconds left, with a tolerance of half a second.
	const later = (await modelsOf(await newTown({ storage: ahead.storage, now: NOON }))).box;
	expect(later.taskbox?.RemainingSeconds).toBeCloseTo(600, 0);
	expect(later.treasureChests[0]?.RemainingSeconds).toBeCloseTo(600, 0);
});

test("the game was closed while a chest was opening: the red point still appears when the chest is open", async () => {
	const town = await newTown({ now: NOON, save: { global: { playerLevel: 5 }, taskBox: { boxId: [999] } } });
	const { control, box } = await modelsOf(town);
	control.StartTask(); // A task that waits for its start would also show the red point.
	if (box.treasureChests[0]) await control.UnlockChest(box.treasureChests[0]);

	const later = await newTown({ storage: town.storage, now: NOON + 30_000 });
	const { RedPointManager } = await import("@/Logics/Managers/RedPointManager/RedPointManager");
	const points = () => RedPointManager.GetRedPointValue("eChest_Red");
	await later.run(25, 0.5);
	// The chest has been opening for 30 + 25 = 55 seconds here and for 65 seconds at the next
	// check, so it must open between the two.
	expect(points()).toBe(0);
	await later.run(10, 0.5);
	expect(points()).toBe(1);
});

/**
 * One kind of reward. `prepare` runs once and must make the reward claimable. `claim` runs twice
 * at the same time and once more after a restart, so it must take everything from the models it
 * receives.
 */
interface Claim {
	what: string;
	/** Expected reward, from the tables. */
	pays: [item: number, count: number];
	prepare(models: Models): unknown;
	claim(models: Models): unknown;
}

test.each<Claim>([
	{
		what: "a novice task",
		pays: [GOLD, 300],
		prepare: ({ novice }) => novice.DoneCurTask(),
		claim: ({ novice }) => novice.GetTaskReward(),
	},
	{
		what: "a level task",
		pays: [GOLD, 200],
		prepare: ({ level }) => level.DoneCurTask(),
		claim: ({ level }) => level.GetTaskReward(1),
	},
	{
		what: "a daily task",
		pays: [ACTIVITY, 5],
		prepare: ({ daily }) => daily.DoneAllTask(),
		claim: ({ daily }) => daily.GetTaskReward(Math.min(...daily.taskInfo.map(({ configId }) => configId))),
	},
	{
		what: "a chest for activity points",
		pays: [GOLD, 3000],
		async prepare({ daily }) {
			daily.DoneAllTask();
			// Completed tasks give no activity points until their rewards are claimed, and the
			// chest needs these points.
			for (const { configId } of daily.taskInfo.slice(0, 6)) await daily.GetTaskReward(configId);
		},
		claim: ({ daily }) => daily.GetActivityReward(1),
	},
	{
		what: "the chest of a chest task",
		pays: [GOLD, 3000],
		async prepare({ box, control }) {
			control.StartTask();
			box.AccomplishTask();
			// Two fast taps must give only one chest.
			await Promise.all([control.CompleteTaskAndGetReward(() => {}), control.CompleteTaskAndGetReward(() => {})]);
			expect(box.treasureChests.slice(0, 3).map((chest) => chest?.boxid)).toEqual([999, undefined, undefined]);
			box.treasureChests[0]?.QuicklyOpen();
		},
		// The place can be empty after the first claim, and then there is nothing to open.
		claim: ({ box, control }) => box.treasureChests[0] && control.OpenAndGetChestReward(box.treasureChests[0]),
	},
])("$what pays only once, after fast taps and after a restart", async (row) => {
	const town = await newTown({ now: NOON });
	const models = await modelsOf(town);
	await row.prepare(models);
	await town.run(0.2, 0.1);
	const [item, count] = row.pays;
	// Read after `prepare`, which may itself pay out the same item.
	const before = town.save.global.itemDict[item] ?? 0;
	await Promise.all([row.claim(models), row.claim(models)]);
	expect((town.save.global.itemDict[item] ?? 0) - before).toBe(count);

	// Five seconds later is still the same day, so no new daily tasks hide a second payment.
	// `before` still comes from the first town, so the total gain must stay at `count`.
	const later = await newTown({ storage: town.storage, now: NOON + 5000 });
	await row.claim(await modelsOf(later));
	expect((later.save.global.itemDict[item] ?? 0) - before).toBe(count);
});

test("throwing away an opened chest does not remove the next chest in the same place", async () => {
	const town = await newTown({ save: { taskBox: { boxId: [1] } } });
	const { box, control } = await modelsOf(town);
	// This reference outlives the chest in the save data. Opening it frees place 0, the reward
	// chest 999 moves in, and discarding the old object must leave 999 there.
	const [chest] = box.treasureChests;
	if (chest) await control.QuicklyOpen(chest);
	control.StartTask();
	box.AccomplishTask();
	await control.CompleteTaskAndGetReward(() => {});
	if (chest) control.DiscardChest(chest);
	expect(town.save.taskBox.boxId[0]).toBe(999);
});

test("a new player level with a reward to claim shows the red point immediately", async () => {
	const town = await newTown();
	const { tasks, level } = await modelsOf(town);
	const { RedPointManager } = await import("@/Logics/Managers/RedPointManager/RedPointManager");
	const points = () => ["LevelTaskRed", "LevelTaskRed.Level"].map((key) => RedPointManager.GetRedPointValue(key) > 0);
	const CARGO_SLOTS_TASK = 8; // Id of a task of level 2. Its progress already counts while the player is on level 1.
	// Filled on level 1, so that its reward is already waiting when the player reaches level 2.
	[...tasks.GetTasks(EnumTaskSystemType.eLevel).values()].find(({ configId }) => configId === CARGO_SLOTS_TASK)?.Fill();
	level.DoneCurTask();
	await town.run(0.2, 0.1);
	// With all rewards of level 1 claimed, only the possible level-up can still cause the red
	// points.
	for (const { configId } of level.GetTaskInfo() ?? []) await level.GetTaskReward(configId);
	expect(points(), "the player can level up").toEqual([true, true]);

	await town.player.LevelUp();
	await town.run(0.2, 0.1);
	// The reward of the filled task keeps the first point on, while the point for levelling up
	// goes out.
	expect(points()).toEqual([true, false]);
});

test("a building that was open before its task appeared counts for the task", async () => {
	const town = await newTown({ save: { build: { builds: { [ALCHEMIST]: { unlocks: true } } } } });
	await modelsOf(town);
	const { ids = [], isCompletes = [] } = town.save.task.taskInfo[eNovice] ?? {};
	// An id that is not in the list would give undefined, so both checks also prove that the tasks
	// exist.
	expect(isCompletes[ids.indexOf(201)]).toBe(true);
	expect(isCompletes[ids.indexOf(401)], "the smithy is not open").toBe(false);
});

test("saved tasks that only a newer version of the game has are ignored", async () => {
	// The time stamp is from the same day as `now`. Otherwise new daily tasks would replace the
	// unknown one before it is loaded.
	const tasks = { ids: [9999], isCompletes: [false], values: [0], totals: [1], timeStamp: NOON };
	const town = await newTown({
		now: NOON,
		save: {
			taskBox: { taskId: 9999 },
			noviceTask: { taskId: 9999 },
			task: { taskInfo: { [eTaskBox]: tasks, [eDaily]: tasks } },
		},
	});
	const { box, daily, novice } = await modelsOf(town);
	// The unknown chest task creates no live task, so `InitTask` requests a new one. The daily
	// list simply stays empty until new tasks are chosen.
	expect(box.taskbox?.config.user_level).toBe(1);
	expect([daily.taskInfo, novice.isAllDone]).toEqual([[], true]);
	// The unknown id must stay in the save data, so that the newer version can still continue from
	// it.
	expect(town.save.noviceTask.taskId).toBe(9999);
	expect(town.console.texts("error")).toEqual([]);
});
