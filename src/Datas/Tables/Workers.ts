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
	/** Building level from which the worker can be hired. */
	unlock_building_level: number;
	/**
	 * Number of fragments that the player gets for a card of the worker if the worker is already hired. Also the price of
	 * a worker who costs fragments.
	 */
	debris: number;
	/** Price of one fragment, in diamonds. The game does not use this price. */
	debris_cost: number;
	desc: string;
	/** Reward that the player can take once after hiring the worker. */
	unlock_reward: Amount;
	/**
	 * Price of the worker. A second entry is the number of ad cards that the player can pay instead. Empty if every
	 * player has the worker from the start.
	 */
	unlock_item_cost: Amount[];
	/** Skills of the worker (keys of `TWorkerSkill`): first the skill that produces something, then up to two bonuses. */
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
	/** Number of the column in `TWorkerSkillLevel` that holds the value of the skill: 3 means "price_coe_3". */
	args2: number;
	/** Goods to which the product belongs (key of `TItem`). 0 if the skill produces no goods. */
	item_id: number;
	icon: string;
	/** Key of `TQuality`. Decides the frame around the icon. */
	quality: number;
	/** 1 if the skill counts in the whole town, 2 if the skill counts only in the building where the worker works. */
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
	/** Diamonds that the player gets for each skill upgrade of a worker with this level. */
	reward_gold: number;
}

@TableTool.RegirsterTable
export class TWorkerLevel extends TableBase<TWorkerLevelRow>("TWorkerLevel") {}

export interface TWorkerSkillLevelRow {
	id: number;
	need_exp: number;
	/** Price of the upgrade to the next level, for each quality of workers. */
	lvup_cost: PerQuality<Amount>;
	/** Experience that the worker gets for the upgrade to the next level, for each quality of workers. */
	add_exp: PerQuality<number>;
	/** Value of the skills that use this column: a percentage, or a number of units for skills that enlarge batches. */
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
