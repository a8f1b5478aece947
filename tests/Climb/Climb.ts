import type { M_LevelTask } from "@/Logics/MVCS/Model/M_LevelTask";
import type { M_NoviceTask } from "@/Logics/MVCS/Model/M_NoviceTask";
import { newTown } from "../newTown";
import type { Town } from "../Town";
import { HOUR } from "../times";
import type { Player, Task } from "./Player";

const START = new Date(2027, 3, 5, 12).getTime();
/** Limit for the steps in one task, which prevents an endless loop. Every task needs fewer steps. */
const MOST_STEPS = 400;

/**
 * Does the novice tasks and the level tasks like a player. Closes the game while buildings are under construction, and
 * opens it again later.
 */
export class Climb {
	novice!: M_NoviceTask;
	private level!: M_LevelTask;
	private town!: Town;
	private player!: Player;
	private pauses = 0;

	constructor(private readonly buysAhead: boolean) {}

	get lv(): number {
		return this.town.player.Lv.lv;
	}

	async start(now = START): Promise<void> {
		this.town = await newTown({ storage: this.town?.storage, now });
		await this.town.startScene(0.1);
		const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
		this.level = Get((await import("@/Logics/MVCS/Model/M_LevelTask")).M_LevelTask);
		this.novice = Get((await import("@/Logics/MVCS/Model/M_NoviceTask")).M_NoviceTask);
		this.player = new (await import("./Player")).Player(this.town);
		await this.town.run(0.3, 0.1);
	}

	/** Does the novice tasks in order. Stops at the first task that cannot be done on this player level. */
	async doNoviceTasks(): Promise<void> {
		if (this.buysAhead) await this.player.buyAll();
		const { TNoviceTask } = await import("@/Datas/TableConfig");
		while (!this.novice.isAllDone) {
			const task = TNoviceTask.row(this.novice.config.id);
			const left = () => (this.novice.isComplete ? 0 : task.target_num - Number.parseInt(this.novice.progress, 10));
			if (!(await this.doTask(task, left)) || !(await this.novice.GetTaskReward())) return;
		}
	}

	/** Does the tasks of the current player level. Returns the tasks that could not be done or claimed. */
	async doLevelTasks(): Promise<string[]> {
		const { TPlayerLevelTask } = await import("@/Datas/TableConfig");
		const failed: string[] = [];
		for (const { configId, taskDesc } of this.level.GetTaskInfo() ?? []) {
			const now = () => this.level.GetTaskInfo()?.find((task) => task.configId === configId);
			const left = () => (now()?.isComplete ? 0 : (now()?.taskTotal ?? 0) - (now()?.taskValue ?? 0));
			const isDone = await this.doTask(TPlayerLevelTask.row(configId), left);
			if (!isDone || !(await this.level.GetTaskReward(configId))) failed.push(`${configId} ${taskDesc}`);
		}
		return failed;
	}

	async levelUp(): Promise<void> {
		const { IsSuccess } = await this.town.player.LevelUp();
		if (!IsSuccess) throw new Error(`The player cannot level up from level ${this.lv}.`);
		await this.town.run(0.3, 0.1);
	}

	/** Does a task. Returns false if the task cannot be done now. */
	private async doTask(task: Task, left: () => number): Promise<boolean> {
		for (let step = 0; step < MOST_STEPS && left() > 0; step++) {
			if (!(await this.player.workOn(task, left()))) return false;
			await this.town.run(0.1, 0.1);
			if (this.player.constructionTime > 0) await this.restartLater();
		}
		return left() <= 0;
	}

	/** Closes the game, and opens it again after a pause. Three pauses of different lengths take turns. */
	private async restartLater(): Promise<void> {
		const now = this.town.clock.now();
		const beforeMidnight = new Date(now).setHours(23, 59, 58);
		const later = [now + 5 * HOUR, Math.max(now, beforeMidnight), now + 17 * 24 * HOUR][this.pauses++ % 3];
		await this.start(later);
		await this.town.run(3, 0.1);
	}
}
