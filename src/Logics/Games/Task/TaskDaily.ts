import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { TDailyTaskListInfo } from "@/Datas/TableConfig";
import { M_DailyTask } from "@/Logics/MVCS/Model/M_DailyTask";
import { GoalTask } from "./GoalTask";
import { EnumTaskSystemType, TaskBase } from "./TaskBase";

/** One of today's tasks. */
export class TaskDaily extends GoalTask {
	get type(): EnumTaskSystemType {
		return EnumTaskSystemType.eDaily;
	}

	protected rowOf(configId: number) {
		return TDailyTaskListInfo.row(configId);
	}

	/** The model takes up one task at a time. */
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
