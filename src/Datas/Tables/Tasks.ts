import type { EnumWindowType } from "../Enums/EnumWindowType";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount, Pos } from "./kinds";
import type { TaskGoal } from "./TaskGoal";

/** Where the go button of a task leads. */
interface GoButton {
	/** Empty: the map scrolls to `map_pos`. */
	go_window: `${EnumWindowType}` | "";
	/** "storeId|1||staffIndex|0" */
	open_param: string;
	map_pos: Pos | [];
}

/** A novice task; the chain goes by ascending ids. */
export interface TNoviceTaskRow extends TaskGoal, GoButton {
	id: number;
	init_progress: number;
	/** 0: the go button scrolls to no building. */
	jump_to_building_id: number;
	/** 1: counts from 0 when it becomes current; 2: counts from the start of the game. */
	task_type: 1 | 2;
	/** 0 or 1 any hero, else a `TTaskBoxHeroTypeInfo`. */
	hero_type: number;
	reward: Amount;
}

@TableTool.RegirsterTable
export class TNoviceTask extends TableBase<TNoviceTaskRow>("TNoviceTask") {}

/** A task that must be done to leave a player level. */
export interface TPlayerLevelTaskRow extends TaskGoal, GoButton {
	id: number;
	level: number;
	/** The count it starts with. */
	progress: number;
	task_type: 1 | 2;
	hero_type: number;
	reward: Amount;
}

@TableTool.RegirsterTable
export class TPlayerLevelTask extends TableBase<TPlayerLevelTaskRow>("TPlayerLevelTask") {}

/** The tasks from which each day's are drawn. */
export interface TDailyTaskListInfoRow extends TaskGoal {
	id: number;
	/** The lowest player level that may get it. */
	user_level: number;
	/** Activity points. */
	task_point: number;
	hero_type: number;
	jump_to_building_id: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TDailyTaskListInfo extends TableBase<TDailyTaskListInfoRow>("TDailyTaskListInfo") {}

/** A chest for the day's activity points. */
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
	/** The day, from 1 to 7. */
	index_day: number;
	hero_type: number;
	jump_to_building_id: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TSevenTarget extends TableBase<TSevenTargetRow>("TSevenTarget") {}

/** The chest of one of the seven days. */
export interface TSevenTargetRewardRow {
	id: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TSevenTargetReward extends TableBase<TSevenTargetRewardRow>("TSevenTargetReward") {}
