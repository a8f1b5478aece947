import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount } from "./kinds";
import type { TaskGoal } from "./TaskGoal";

/** Chest task. The reward is a chest. */
export interface TTaskBoxInfoRow {
	id: number;
	user_level: number;
	name: string;
	/** Grade of the task, from 1 to 6: C, B, A, S, SS, SSS. */
	task_level: number;
	weight_coe: number;
	box_id: number;
	/** Gold that the player can take if there is no free seat for the chest. */
	reward_exp: number;
	/** Time limit, in seconds. 0 if there is none. */
	limit_time: number;
	/** Goals of the task (keys of `TTaskBoxListInfo`). */
	task_list_id: number[];
}

@TableTool.RegirsterTable
export class TTaskBoxInfo extends TableBase<TTaskBoxInfoRow>("TTaskBoxInfo") {}

export interface TTaskBoxListInfoRow extends TaskGoal {
	id: number;
	open_leve_limit: number;
	/** Groups of heroes that count for the goal (keys of `TTaskBoxHeroTypeInfo`). [1] stands for all heroes. */
	hero_type: number[];
}

@TableTool.RegirsterTable
export class TTaskBoxListInfo extends TableBase<TTaskBoxListInfoRow>("TTaskBoxListInfo") {}

export interface TTaskBoxHeroTypeInfoRow {
	id: number;
	/** Heroes in the group (keys of `THero`). Not a price, despite the name. */
	unlock_cost: number[];
}

@TableTool.RegirsterTable
export class TTaskBoxHeroTypeInfo extends TableBase<TTaskBoxHeroTypeInfoRow>("TTaskBoxHeroTypeInfo") {}

export interface TTaskBoxBuildItemTypeInfoRow {
	id: number;
	/** Wishes for the goods or monsters in this group (keys of `THeroTargetEvent`). */
	event_id: number[];
}

@TableTool.RegirsterTable
export class TTaskBoxBuildItemTypeInfo extends TableBase<TTaskBoxBuildItemTypeInfoRow>("TTaskBoxBuildItemTypeInfo") {}

export interface TTaskBoxChestInfoRow {
	id: number;
	box_icon: string;
	/** How long it takes to open the chest, in seconds. */
	open_time: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TTaskBoxChestInfo extends TableBase<TTaskBoxChestInfoRow>("TTaskBoxChestInfo") {}
