import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { TDailyTaskListInfo } from "@/Datas/TableConfig";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { M_DailyTask } from "@/Logics/MVCS/Model/M_DailyTask";
import { GoalTask } from "./GoalTask";
import { TaskBase } from "./TaskBase";

/** One of the daily tasks, which are replaced each day. */
export class TaskDaily extends GoalTask {
	get type(): EnumTaskSystemType {
		return EnumTaskSystemType.eDaily;
	}

	protected rowOf(configId: number) {
		return TDailyTaskListInfo.row(configId);
	}

	/**
	 * Saves the progress and updates the task in the model. Does not use `CallAfterCounting`, because it would update
	 * only one of several daily tasks.
	 */
	override UpdateTaskEnd(): void {
		TaskBase.Registry.SendUpdateTaskData(this.type, this.uuid, this.details[0].value);
		this.tellProgress();
	}

	protected tellProgress(): void {
		Get(M_DailyTask).UpdateSingleTask(this.configId);
	}

	protected tellCompletion(): void {
		this.tellProgress();
	}
}
