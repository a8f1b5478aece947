import type { EnumWorkerSkillType } from "../Enums/EnumWorkerSkillType";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount, PerQuality } from "./kinds";

export interface TWorkerRow {
	id: number;
	name: string;
	worker_painting: string;
	worker_body_icon: string;
	worker_icon: string;
	/** Card of the worker (key of `TItem`): 3000 + id. */
	item_id: number;
	/** Fragment of the worker (key of `TItem`): 4000 + id. */
	debris_item_id: number;
	quality: number;
	open: number;
	building_id: number;
	/** Number of the staff seat that the worker can take. The first seat is 1. */
	building_pos_index: number;
	/** Building level from which the player can buy the worker. */
	unlock_building_level: number;
	/**
	 * Number of fragments that replace a card of the worker if the worker is already hired. Also the price of a worker
	 * who costs fragments.
	 */
	debris: number;
	/** Price of one fragment, in diamonds. Only shown in `WinExchangeWorker`, which the game does not use. */
	debris_cost: number;
	desc: string;
	/** Reward that the player can take once after hiring the worker. */
	unlock_reward: Amount;
	/**
	 * Price of the worker. If there are two entries, the player pays only one of them. Empty for workers that every
	 * player has.
	 */
	unlock_item_cost: Amount[];
	/** Skills of the worker (keys of `TWorkerSkill`). The first skill makes the product, the others are bonuses. */
	worker_skill_id: number[];
}

@TableTool.RegirsterTable
export class TWorker extends TableBase<TWorkerRow>("TWorker") {}

export interface TWorkerSkillRow {
	id: number;
	name: string;
	type: EnumWorkerSkillType;
	/** Product of the skill (key of `TBuildingItem` or `TMonster`). 0 if the skill is a bonus. */
	args1: number;
	/** Column of `TWorkerSkillLevel` that contains the value of the skill. 3 stands for "price_coe_3". */
	args2: number;
	/** Goods that the skill makes (key of `TItem`). 0 if the skill makes no goods. */
	item_id: number;
	icon: string;
	/** Key of `TQuality`. Decides the frame around the icon. */
	quality: number;
	/** 1 if the skill works in the whole town, 2 if the skill works only in the worker's building. */
	range_id: number;
	/** Text of the skill. The first "\n" begins a new line. "%s" is replaced by the value. */
	desc: string;
}

@TableTool.RegirsterTable
export class TWorkerSkill extends TableBase<TWorkerSkillRow>("TWorkerSkill") {}

export interface TWorkerLevelRow {
	id: number;
	/** Experience from this level to the next, for each quality of workers. */
	need_exp_arr: PerQuality<number>;
	/** Diamonds that the player gets for each skill upgrade after which the worker has this level. */
	reward_gold: number;
}

@TableTool.RegirsterTable
export class TWorkerLevel extends TableBase<TWorkerLevelRow>("TWorkerLevel") {}

export interface TWorkerSkillLevelRow {
	id: number;
	need_exp: number;
	/** Price of the upgrade to the next level, for each quality of workers. */
	lvup_cost: PerQuality<Amount>;
	/** Experience that the worker gets when a skill rises from this level to the next, for each quality of workers. */
	add_exp: PerQuality<number>;
	/** Value of a skill at this level, in percent or in units. The skill's `args2` chooses the column. */
	[value: `price_coe_${number}`]: number;
}

@TableTool.RegirsterTable
export class TWorkerSkillLevel extends TableBase<TWorkerSkillLevelRow>("TWorkerSkillLevel") {}

/** Texts that the game does not use. */
export interface TWorkerSkillDesRow {
	id: number;
	desc: string;
}

@TableTool.RegirsterTable
export class TWorkerSkillDes extends TableBase<TWorkerSkillDesRow>("TWorkerSkillDes") {}
