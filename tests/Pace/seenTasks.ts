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
	const tasks = (Get(M_LevelTask).GetTaskInfo() ?? []).map(({ configId, taskValue: count, isComplete: isDone }) => {
		return { name: nameOf(TPlayerLevelTask.row(configId)), count, isDone, isForLevel: true };
	});
	const { isAllDone, isComplete: isDone, config, progress } = Get(M_NoviceTask);
	if (isAllDone) return tasks;

	const name = nameOf(TNoviceTask.row(config.id));
	return [...tasks, { name, count: Number.parseInt(progress, 10), isDone, isForLevel: false }];
}

function nameOf({ desc, target_num }: TaskGoal): string {
	return desc.replace(/<[^>]*>/g, "").replace("%s", ` ${target_num}`);
}
