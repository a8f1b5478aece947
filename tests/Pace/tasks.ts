import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { type TaskGoal, TNoviceTask, TPlayerLevelTask } from "@/Datas/TableConfig";
import { M_LevelTask } from "@/Logics/MVCS/Model/M_LevelTask";
import { M_NoviceTask } from "@/Logics/MVCS/Model/M_NoviceTask";

/** Task with its progress, as the player sees it. */
export interface SeenTask {
	name: string;
	count: number;
	isDone: boolean;
	/** True for a level task, false for the current novice task. */
	isForLevel: boolean;
}

export function seenTasks(): SeenTask[] {
	return currentTasks().map(({ goal, ...task }) => ({ name: nameOf(goal), ...task }));
}

/** Returns the goals of the level tasks and of the novice task that are not done yet. */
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
