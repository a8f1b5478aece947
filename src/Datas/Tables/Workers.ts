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
	/** The worker's card: 3000 + id. */
	item_id: number;
	/** The worker's fragment: 4000 + id. */
	debris_item_id: number;
	quality: number;
	open: number;
	building_id: number;
	/** The staff seat, from 1. */
	building_pos_index: number;
	/** The building level from which the worker can be hired. */
	unlock_building_level: number;
	/** The fragments that a card turns into when the worker is hired already. */
	debris: number;
	/** The price of one fragment. */
	debris_cost: number;
	desc: string;
	/** Given once after hiring. */
	unlock_reward: Amount;
	/** The price, then the ad tickets that do instead; empty: hired from the start. */
	unlock_item_cost: Amount[];
	/** What the worker produces, then up to two bonuses. */
	worker_skill_id: number[];
}

@TableTool.RegirsterTable
export class TWorker extends TableBase<TWorkerRow>("TWorker") {}

export interface TWorkerSkillRow {
	id: number;
	name: string;
	type: EnumWorkerSkillType;
	/** What is produced: a `TBuildingItem` or a `TMonster`. */
	args1: number;
	/** N: the value stands in the column "price_coe_N" of `TWorkerSkillLevel`. */
	args2: number;
	/** The goods that a store sells the product as. */
	item_id: number;
	icon: string;
	/** The `TQuality` of the frame. */
	quality: number;
	/** 2: the worker's own skill. */
	range_id: number;
	/** The first "\n" breaks the line, "%s" stands for the value. */
	desc: string;
}

@TableTool.RegirsterTable
export class TWorkerSkill extends TableBase<TWorkerSkillRow>("TWorkerSkill") {}

export interface TWorkerLevelRow {
	id: number;
	/** The experience that leads to the next level. */
	need_exp_arr: PerQuality<number>;
	/** Diamonds for every skill raised at this level. */
	reward_gold: number;
}

@TableTool.RegirsterTable
export class TWorkerLevel extends TableBase<TWorkerLevelRow>("TWorkerLevel") {}

export interface TWorkerSkillLevelRow {
	id: number;
	need_exp: number;
	/** The price of the next level. */
	lvup_cost: PerQuality<Amount>;
	/** The experience that the worker gains with it. */
	add_exp: PerQuality<number>;
	/** The value in per cent of the skills whose `args2` is the column's number. */
	[value: `price_coe_${number}`]: number;
}

@TableTool.RegirsterTable
export class TWorkerSkillLevel extends TableBase<TWorkerSkillLevelRow>("TWorkerSkillLevel") {}

/** Nothing reads it. */
export interface TWorkerSkillDesRow {
	id: number;
	desc: string;
}

@TableTool.RegirsterTable
export class TWorkerSkillDes extends TableBase<TWorkerSkillDesRow>("TWorkerSkillDes") {}
