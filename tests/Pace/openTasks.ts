import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { type TaskGoal, TNoviceTask, TPlayerLevelTask } from "@/Datas/TableConfig";
import { M_LevelTask } from "@/Logics/MVCS/Model/M_LevelTask";
import { M_NoviceTask } from "@/Logics/MVCS/Model/M_NoviceTask";

/** What the level and the chain for beginners still ask for. */
export function openTasks(): TaskGoal[] {
	const tasks = (Get(M_LevelTask).GetTaskInfo() ?? []).filter(({ isComplete }) => !isComplete);
	const { isAllDone, isComplete, config } = Get(M_NoviceTask);
	const novice = isAllDone || isComplete ? [] : [TNoviceTask.row(config.id)];
	return [...tasks.map(({ configId }) => TPlayerLevelTask.row(configId)), ...novice];
}
