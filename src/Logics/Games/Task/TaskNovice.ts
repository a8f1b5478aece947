/*
 * Connects a goal from the novice task table to the novice task model, while `GoalTask` does the
 * counting and saving.
 */
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { TNoviceTask } from "@/Datas/TableConfig";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { M_NoviceTask } from "@/Logics/MVCS/Model/M_NoviceTask";
import { GoalTask, type SavedValue } from "./GoalTask";
import { progressFromSave } from "./progressFromSave";

/** Novice task: part of the chain of tasks for new players. */
export class TaskNovice extends GoalTask {
	constructor(uuid: number, configId: number, value: SavedValue, isComplete: boolean) {
		super(uuid, configId, value, isComplete);
		// Not awaited: the constructor returns first and the goal changes after the wait. With 2
		// of 10 saved and 5 found, the goal rises to 5.
		this.raiseProgressTo(progressFromSave(this.rowOf(configId)));
	}

	get type(): EnumTaskSystemType {
		return EnumTaskSystemType.eNovice;
	}

	protected rowOf(configId: number) {
		return TNoviceTask.row(configId);
	}

	protected tellProgress(): void {
		Get(M_NoviceTask).UpdateTaskProgress();
	}

	protected tellCompletion(): void {
		Get(M_NoviceTask).CompleteTask();
	}
}
