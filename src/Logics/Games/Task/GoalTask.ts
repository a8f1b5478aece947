import type { EnumTaskType, TaskGoal } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { EnumTaskState } from "@/Logics/Defines/EnumTaskState";
import { TaskBase } from "./TaskBase";
import { TaskDetail } from "./TaskDetail";

/** Saved progress of a task: one number, or a list with one number for each goal. */
export type SavedValue = number | readonly number[];

interface GoalRow extends TaskGoal {
	/** Category of heroes that count for the task. 0 and 1 stand for all heroes. */
	hero_type: number;
}

/** Task with one goal, which the task's table row describes. */
export abstract class GoalTask extends TaskBase {
	protected readonly mConfig: GoalRow;

	constructor(uuid: number, configId: number, value: SavedValue, isComplete: boolean) {
		super(uuid, configId, isComplete);
		this.mConfig = this.rowOf(configId);
		const { target_num, desc, target_type, item_type_args } = this.mConfig;
		const text = desc.replace("%s", String(target_num));
		this.details = [new TaskDetail(lastOf(value), target_num, text, target_type, item_type_args[0])];
		this.StartTask();
	}

	protected abstract rowOf(configId: number): GoalRow;
	/** Reports new progress to the model of the task system, for example `M_LevelTask`. */
	protected abstract tellProgress(): void;
	/** Reports to the model of the task system that the task is complete. */
	protected abstract tellCompletion(): void;

	override UpdateTask(count: number, type: EnumTaskType, itemId?: number | null, heroId?: number | null): void {
		const { target_type, hero_type, item_type, item_type_args } = this.mConfig;
		if (target_type !== type || this.state !== EnumTaskState.eUncomplete || this.isComplete) return;
		if (!TaskBase.CheckHeroLimitPass([hero_type], heroId)) return;
		if (!TaskBase.CheckItemLimitPass(item_type, item_type_args, itemId)) return;

		const [goal] = this.details;
		goal.UpdateValue(goal.value + count);
	}

	override UpdateTaskEnd(): void {
		TaskBase.Registry.SendUpdateTaskData(this.type, this.uuid, this.details[0].value);
		TaskBase.Registry.CallAfterCounting(this.type, () => this.tellProgress());
	}

	override CompleteTask(): void {
		if (this.isComplete || !this.IsAllComplete()) return;

		this.state = EnumTaskState.eCompleted;
		TaskBase.Registry.SendCompleteTask(this.type, this.uuid);
		this.tellCompletion();
	}

	/**
	 * Raises the progress to at least `count`. Waits a moment first, because `M_Task` does not know the task until the
	 * task's constructor has returned.
	 */
	protected async raiseProgressTo(count: number): Promise<void> {
		const [goal] = this.details;
		if (this.isComplete || (count <= goal.value && !goal.IsComplete())) return;

		await engine.waits.wait(0.1);
		goal.UpdateValue(Math.max(count, goal.value));
	}
}

export function lastOf(value: SavedValue): number {
	return typeof value === "number" ? value : (value.at(-1) ?? 0);
}
