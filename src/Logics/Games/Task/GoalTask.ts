import type { EnumTaskType, TaskGoal } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { EnumTaskState, TaskBase } from "./TaskBase";
import { TaskDetail } from "./TaskDetail";

/** A list's last entry counts. */
export type SavedValue = number | readonly number[];

interface GoalRow extends TaskGoal {
	/** A category of heroes. */
	hero_type: number;
}

/** A task with one goal: what it asks for stands in its row. */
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
	/** For the task's own model. */
	protected abstract tellProgress(): void;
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
		TaskBase.Registry.TellOnce(this.type, () => this.tellProgress());
	}

	override CompleteTask(): void {
		if (this.isComplete || !this.IsAllComplete()) return;

		this.state = EnumTaskState.eCompleted;
		TaskBase.Registry.SendCompleteTask(this.type, this.uuid);
		this.tellCompletion();
	}

	/** Takes up a count that may be ahead of the saved one, and completes what is full, as soon as its owner knows the task. */
	protected async catchUp(count: number): Promise<void> {
		const [goal] = this.details;
		if (this.isComplete || (count <= goal.value && !goal.IsComplete())) return;

		await engine.waits.wait(0.1);
		goal.UpdateValue(Math.max(count, goal.value));
	}
}

export function lastOf(value: SavedValue): number {
	return typeof value === "number" ? value : (value.at(-1) ?? 0);
}
