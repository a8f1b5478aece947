/*
 * Drives a town through the player levels in which guides appear. Player does the work that a task
 * asks for, and Follower gets a turn after each step, because a guide may begin at any of them.
 * Each level runs through novice tasks, level tasks, level-up, reward window, chest task and store
 * windows in that order.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumTaskType, TNoviceTask, TPlayerLevelTask } from "@/Datas/TableConfig";
import { M_LevelTask } from "@/Logics/MVCS/Model/M_LevelTask";
import { M_NoviceTask } from "@/Logics/MVCS/Model/M_NoviceTask";
import { Player, type Task } from "../Climb/Player";
import type { Town } from "../Town";
import { Follower } from "./Follower";

/** Limit for the steps in one task, which prevents an endless loop. Every task needs fewer steps. */
const MOST_STEPS = 400;
const FIRST_LEVEL_WITHOUT_GUIDES = 13;
/** Ids of the stores whose windows start a guide. */
const STORES = [1, 2];
/** Number of heroes that the first chest task asks for. */
const CHEST_TASK_HEROES = 3;

/** Player with unlimited gold who plays one player level after the other, and follows each guide that begins. */
export class GuidedPlayer {
	readonly follower: Follower;
	private readonly player: Player;

	constructor(private readonly town: Town) {
		this.follower = new Follower(town);
		this.player = new Player(town);
	}

	async playAllGuides(): Promise<void> {
		// The loop ends only by the level that playLevel() reaches, either through a guide or
		// through levelUp().
		while (this.town.player.Lv.lv < FIRST_LEVEL_WITHOUT_GUIDES) await this.playLevel();
	}

	private async playLevel(): Promise<void> {
		const { lv } = this.town.player.Lv;
		await this.doNoviceTasks();
		await this.doLevelTasks();
		await this.follower.follow(2);
		// A guide may have raised the level already. A second levelUp() would then act on the
		// tasks of the next level.
		if (this.town.player.Lv.lv === lv) await this.levelUp();
		await this.closeReward();
		await this.follower.follow(3);
		await this.finishChestTask();
		for (const storeId of STORES) await this.openStore(storeId);
	}

	private async doNoviceTasks(): Promise<void> {
		const novice = Get(M_NoviceTask);
		while (!novice.isAllDone) {
			const task = TNoviceTask.row(novice.config.id);
			// The progress is text, of which parseInt reads the leading number: "3/10" with a
			// target of 10 leaves 7.
			const left = () => (novice.isComplete ? 0 : task.target_num - Number.parseInt(novice.progress, 10));
			// Stopping at a task that cannot be finished or rewarded keeps the loop from trying
			// the same one forever.
			if (!(await this.doTask(task, left)) || !(await novice.GetTaskReward())) return;
			await this.follower.follow(1);
		}
	}

	private async doLevelTasks(): Promise<void> {
		const { lv } = this.town.player.Lv;
		const tasks = Get(M_LevelTask);
		for (const { configId } of tasks.GetTaskInfo() ?? []) {
			// The task is looked up again at each call, as its value changes during the work. One
			// that has left the list counts as done.
			const left = () => {
				const task = tasks.GetTaskInfo()?.find((one) => one.configId === configId);
				return !task || task.isComplete ? 0 : task.taskTotal - task.taskValue;
			};
			// The result is ignored, so a task that gets stuck does not keep the later ones from
			// being tried.
			await this.doTask(TPlayerLevelTask.row(configId), left);
			if (this.town.player.Lv.lv > lv) return; // A guide has already led the player to the next level.
		}
	}

	private async doTask(task: Task, left: () => number): Promise<boolean> {
		// The remaining amount is asked anew before each step, since guides can advance the task
		// too.
		for (let step = 0; step < MOST_STEPS && left() > 0; step++) {
			if (!(await this.player.workOn(task, left()))) return false;
			const { constructionTime } = this.player;
			// The time of a construction passes in the background, before the guides get their
			// turn.
			if (constructionTime > 0) await this.town.sendToBackground(constructionTime);
			await this.follower.follow(0.3);
		}
		// Asked once more, because the last allowed step may have finished the task.
		return left() <= 0;
	}

	private async levelUp(): Promise<void> {
		const tasks = Get(M_LevelTask);
		for (const { configId } of tasks.GetTaskInfo() ?? []) await tasks.GetTaskReward(configId);
		const { Button_level } = await this.town.open("WinLevel");
		await this.town.tap(Button_level.node);
		await this.town.run(2, 0.1);
	}

	private async closeReward(): Promise<void> {
		// The window is not open after every level, and then there is nothing to close.
		if (!BFW.UIMgr.IsOpening("WinLevelReward")) return;

		await this.town.tap(this.town.window("WinLevelReward").Button_close.node);
	}

	private async finishChestTask(): Promise<void> {
		if (this.town.save.guide.curMainGuideId !== 513000) return;

		// The heroes are reported straight to the tasks instead of being served one by one, and
		// follow() then picks up what the guide shows next.
		this.town.tasks.UpdateTaskValue(CHEST_TASK_HEROES, EnumTaskType.eEntertainHero, null, 1);
		await this.follower.follow(3);
	}

	private async openStore(storeId: number): Promise<void> {
		// A store that the player does not own yet is skipped, and tried again after the next
		// level.
		if (!this.town.save.buildStore.stores[storeId]) return;

		await this.town.open("WinBuildStore", { storeId });
		await this.follower.follow(1);
		// The window is closed only after its guide has been followed, and gets half a second
		// before the next store opens.
		BFW.UIMgr.Close("WinBuildStore");
		await this.town.run(0.5, 0.1);
	}
}
