/*
 * Keeps one goal for an achievement and adds matching events to it. `UpdateTask` changes the goal,
 * which then calls back either `UpdateTaskEnd` to save the new count or `CompleteTask` to report
 * the completion to both models.
 */
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { type EnumTaskType, TAchievementInfo } from "@/Datas/TableConfig";
import { EnumTaskState } from "@/Logics/Defines/EnumTaskState";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { M_Achievement } from "@/Logics/MVCS/Model/M_Achievement";
import { M_Task } from "@/Logics/MVCS/Model/M_Task";
import { lastOf, type SavedValue } from "./GoalTask";
import { TaskBase } from "./TaskBase";
import { TaskDetail } from "./TaskDetail";

/** Task that counts the progress of an achievement. */
export class TaskAchievement extends TaskBase {
	constructor(uuid: number, configId: number, value: SavedValue, isComplete: boolean) {
		super(uuid, configId, isComplete);
		const { task_args, desc, target_type, item_type_args } = TAchievementInfo.row(configId);
		this.details = [new TaskDetail(lastOf(value), task_args, desc, target_type, item_type_args)];
		// Must come after `details` is filled, because it sets the callbacks on the goals in that
		// list.
		this.StartTask();
	}

	get type(): EnumTaskSystemType {
		return EnumTaskSystemType.eAchievement;
	}

	override UpdateTask(count: number, type: EnumTaskType, itemId?: number | null): void {
		// `CompleteTask` changes `state` but not `isComplete`, so both are checked to stop
		// counting after a completion.
		if (this.isComplete || this.state === EnumTaskState.eCompleted) return;

		for (const detail of this.details) {
			// A goal whose item id is 0 counts events with any item.
			const isAsked = !detail.typeItemId || detail.typeItemId === itemId;
			if (detail.type === type && isAsked) detail.UpdateValue(detail.value + count);
		}
	}

	override UpdateTaskEnd(): void {
		Get(M_Task).SendUpdateTaskData(this.type, this.uuid, this.details[0].value);
		// One call per event is enough for several achievements, because `UpdateInfo` takes no
		// task id.
		Get(M_Task).CallAfterCounting(this.type, () => Get(M_Achievement).UpdateInfo());
	}

	override CompleteTask(): void {
		if (this.isComplete || !this.IsAllComplete()) return;

		this.state = EnumTaskState.eCompleted;
		Get(M_Task).SendCompleteTask(this.type, this.uuid);
		Get(M_Achievement).UpdateInfo();
	}
}
