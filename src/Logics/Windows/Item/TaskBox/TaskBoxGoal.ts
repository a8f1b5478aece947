import type { ProgressBar } from "@/Engine/Pictures/ProgressBar";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Label } from "@/Engine/Text/Label";
import type { TaskDetail } from "@/Logics/Games/Task/TaskDetail";

/** Row for one goal of the chest task. */
export class TaskBoxGoal extends Component {
	@stored desc!: Label;
	@stored progress!: ProgressBar;
	@stored lb_progress!: Label;

	/** Shows a goal. Hides the row if `goal` is undefined. */
	Show(goal: TaskDetail | undefined): void {
		this.node.active = goal !== undefined;
		if (!goal) return;

		this.desc.text = goal.desc;
		this.progress.fill = goal.nProgressPer;
		this.lb_progress.text = goal.sProgeress;
	}
}
