import {
	TAchievementInfo,
	TDailyTaskListInfo,
	TNoviceTask,
	TPlayerLevelTask,
	TSevenTarget,
	TTaskBoxInfo,
} from "@/Datas/TableConfig";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { SavedValue } from "./GoalTask";
import { TaskAchievement } from "./TaskAchievement";
import type { TaskBase } from "./TaskBase";
import { TaskBox } from "./TaskBox";
import { TaskDaily } from "./TaskDaily";
import { TaskLevel } from "./TaskLevel";
import { TaskNovice } from "./TaskNovice";
import { TaskSevenDay } from "./TaskSevenDay";

interface Kind {
	make: new (uuid: number, configId: number, value: SavedValue, isComplete: boolean) => TaskBase;
	table: { getConfig(id: number): unknown };
}

/**
 * Finds the table row of the current chest task. Ignores the id that `GetTask` passes, because it is the id of a goal
 * and not of the task.
 */
const CHEST_TASK = { getConfig: () => TTaskBoxInfo.getConfig(NetData.StorageData.taskBox.taskId ?? 0) };

/** Creates tasks from their saved progress. */
export class TaskFactory {
	private readonly mKinds: Partial<Record<EnumTaskSystemType, Kind>> = {
		[EnumTaskSystemType.eTaskBox]: { make: TaskBox, table: CHEST_TASK },
		[EnumTaskSystemType.eSevenDay]: { make: TaskSevenDay, table: TSevenTarget },
		[EnumTaskSystemType.eDaily]: { make: TaskDaily, table: TDailyTaskListInfo },
		[EnumTaskSystemType.eNovice]: { make: TaskNovice, table: TNoviceTask },
		[EnumTaskSystemType.eAchievement]: { make: TaskAchievement, table: TAchievementInfo },
		[EnumTaskSystemType.eLevel]: { make: TaskLevel, table: TPlayerLevelTask },
	};

	/** Creates a task. Returns null if the task system or the task does not exist. */
	GetTask(
		system: EnumTaskSystemType | null | undefined,
		uuid: number,
		configId: number,
		value: SavedValue,
		isComplete: boolean,
	): TaskBase | null {
		const kind = this.mKinds[system as EnumTaskSystemType];
		return kind?.table.getConfig(configId) ? new kind.make(uuid, configId, value, isComplete) : null;
	}
}
