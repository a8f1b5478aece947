import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount } from "./kinds";
import type { TaskGoal } from "./TaskGoal";

/** A task that pays a chest. */
export interface TTaskBoxInfoRow {
	id: number;
	user_level: number;
	name: string;
	/** The grade from 1 to 6: C, B, A, S, SS, SSS. */
	task_level: number;
	weight_coe: number;
	box_id: number;
	/** Gold offered instead of the chest when every place is taken. */
	reward_exp: number;
	/** Seconds; 0: no limit. */
	limit_time: number;
	/** Its goals. */
	task_list_id: number[];
}

@TableTool.RegirsterTable
export class TTaskBoxInfo extends TableBase<TTaskBoxInfoRow>("TTaskBoxInfo") {}

export interface TTaskBoxListInfoRow extends TaskGoal {
	id: number;
	open_leve_limit: number;
	/** [1]: any hero, else heroes that one of these `TTaskBoxHeroTypeInfo` lists. */
	hero_type: number[];
}

@TableTool.RegirsterTable
export class TTaskBoxListInfo extends TableBase<TTaskBoxListInfoRow>("TTaskBoxListInfo") {}

export interface TTaskBoxHeroTypeInfoRow {
	id: number;
	/** In spite of its name: the `THero` that pass. */
	unlock_cost: number[];
}

@TableTool.RegirsterTable
export class TTaskBoxHeroTypeInfo extends TableBase<TTaskBoxHeroTypeInfoRow>("TTaskBoxHeroTypeInfo") {}

export interface TTaskBoxBuildItemTypeInfoRow {
	id: number;
	/** The wishes whose goods or monsters pass. */
	event_id: number[];
}

@TableTool.RegirsterTable
export class TTaskBoxBuildItemTypeInfo extends TableBase<TTaskBoxBuildItemTypeInfoRow>("TTaskBoxBuildItemTypeInfo") {}

export interface TTaskBoxChestInfoRow {
	id: number;
	box_icon: string;
	/** Seconds. */
	open_time: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TTaskBoxChestInfo extends TableBase<TTaskBoxChestInfoRow>("TTaskBoxChestInfo") {}
