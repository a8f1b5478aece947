import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { TPlayerLevelTask } from "@/Datas/TableConfig";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { M_LevelTask } from "@/Logics/MVCS/Model/M_LevelTask";
import { GoalTask, type SavedValue } from "./GoalTask";
import { progressFromSave } from "./progressFromSave";

/** Task of a player level. The player must complete all tasks of a level to reach the next level. */
export class TaskLevel extends GoalTask {
	constructor(uuid: number, configId: number, value: SavedValue, isComplete: boolean) {
		super(uuid, configId, value, isComplete);
		this.raiseProgressTo(progressFromSave(this.rowOf(configId)));
	}

	get type(): EnumTaskSystemType {
		return EnumTaskSystemType.eLevel;
	}

	protected rowOf(configId: number) {
		return TPlayerLevelTask.row(configId);
	}

	protected tellProgress(): void {
		Get(M_LevelTask).UpdateTaskProgress();
	}

	protected tellCompletion(): void {
		Get(M_LevelTask).CompleteTask();
	}
}
