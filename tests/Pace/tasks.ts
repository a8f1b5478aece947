import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { type TaskGoal, TNoviceTask, TPlayerLevelTask } from "@/Datas/TableConfig";
import { M_LevelTask } from "@/Logics/MVCS/Model/M_LevelTask";
import { M_NoviceTask } from "@/Logics/MVCS/Model/M_NoviceTask";

/** A task as the player sees it. */
export interface SeenTask {
	name: string;
	count: number;
	isDone: boolean;
	/** It leads out of the level; else it is the current one for beginners. */
	isForLevel: boolean;
}

export function seenTasks(): SeenTask[] {
	return currentTasks().map(({ goal, ...task }) => ({ name: nameOf(goal), ...task }));
}

/** What is still asked for. */
export function openTasks(): TaskGoal[] {
	return currentTasks().flatMap(({ goal, isDone }) => (isDone ? [] : [goal]));
}

function currentTasks(): (Omit<SeenTask, "name"> & { goal: TaskGoal })[] {
	const tasks = (Get(M_LevelTask).GetTaskInfo() ?? []).map(({ configId, taskValue: count, isComplete: isDone }) => {
		return { goal: TPlayerLevelTask.row(configId), count, isDone, isForLevel: true };
	});
	const { isAllDone, isComplete: isDone, config, progress } = Get(M_NoviceTask);
	if (isAllDone) return tasks;

	const goal = TNoviceTask.row(config.id);
	return [...tasks, { goal, count: Number.parseInt(progress, 10), isDone, isForLevel: false }];
}

function nameOf({ desc, target_num }: TaskGoal): string {
	return desc.replace(/<[^>]*>/g, "").replace("%s", ` ${target_num}`);
}
