import type { EnumWindowType } from "../Enums/EnumWindowType";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount, Pos } from "./kinds";
import type { TaskGoal } from "./TaskGoal";

/** Destination of the "go" button on a task. */
interface GoButton {
	/** Window that the button opens. If the text is empty, the button scrolls the map to `map_pos` instead. */
	go_window: `${EnumWindowType}` | "";
	/** Parameters for the window, such as "storeId|1||staffIndex|0". */
	open_param: string;
	map_pos: Pos | [];
}

/** Returns the id of the store or cave that the "go" button opens. Returns 0 if the button opens something else. */
export function buildingOfTask({ open_param }: GoButton): number {
	return Number(open_param.split("|")[1] ?? 0);
}

/** Novice task. The player does these tasks one after the other, in the order of their ids. */
export interface TNoviceTaskRow extends TaskGoal, GoButton {
	id: number;
	init_progress: number;
	/** Not used by the game. */
	jump_to_building_id: number;
	/** 1 if the task counts only events after its own start, 2 if the task also counts earlier events. */
	task_type: 1 | 2;
	/** Group of heroes that count for the task (key of `TTaskBoxHeroTypeInfo`). 0 and 1 stand for all heroes. */
	hero_type: number;
	reward: Amount;
}

@TableTool.RegirsterTable
export class TNoviceTask extends TableBase<TNoviceTaskRow>("TNoviceTask") {}

/** Level task. The player must do all tasks of a level to reach the next level. */
export interface TPlayerLevelTaskRow extends TaskGoal, GoButton {
	id: number;
	level: number;
	/** Count with which the task starts. */
	progress: number;
	task_type: 1 | 2;
	hero_type: number;
	reward: Amount;
}

@TableTool.RegirsterTable
export class TPlayerLevelTask extends TableBase<TPlayerLevelTaskRow>("TPlayerLevelTask") {}

/** Daily task. The tasks of each day are chosen from this table at random. */
export interface TDailyTaskListInfoRow extends TaskGoal {
	id: number;
	/** Player level from which the task can be one of the daily tasks. */
	user_level: number;
	/** Activity points for the task. */
	task_point: number;
	hero_type: number;
	jump_to_building_id: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TDailyTaskListInfo extends TableBase<TDailyTaskListInfoRow>("TDailyTaskListInfo") {}

/** Chest that the player gets for the activity points of a day. */
export interface TDailyTaskInfoRow {
	id: number;
	need_point: number;
	close_box_icon: string;
	open_box_icon: string;
	empty_box_icon: string;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TDailyTaskInfo extends TableBase<TDailyTaskInfoRow>("TDailyTaskInfo") {}

export interface TSevenTargetRow extends TaskGoal {
	id: number;
	/** Day of the goal, from 1 to 7. */
	index_day: number;
	hero_type: number;
	jump_to_building_id: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TSevenTarget extends TableBase<TSevenTargetRow>("TSevenTarget") {}

/** Reward for completing all goals of one of the seven days. */
export interface TSevenTargetRewardRow {
	id: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TSevenTargetReward extends TableBase<TSevenTargetRewardRow>("TSevenTargetReward") {}
