import type { EnumWorkerSkillType } from "../Enums/EnumWorkerSkillType";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount, Pos } from "./kinds";

export interface TBuildingRow {
	id: number;
	/** Name of the `EnumBuild` member. */
	key: string;
	name: string;
	/** Player level from which the building can be unlocked. */
	unlock_level: number;
	icon: string;
	/** Picture of the glow that is shown while the building has a red point. */
	icon_effect: string;
	desc: string;
	/** Construction time, in seconds. */
	building_time: number;
	/** 1 if a notice tells the player that the construction is finished. */
	need_tips: number;
	icon_in_building: string;
	icon_text_name: string;
	/** Path of the building's animation. Empty if the building has none. */
	spine_path: string;
	/** Name of the sound for a tap on the building. Empty if there is none. */
	click_sound: string;
	/** Background picture of a cave's window. Empty for other buildings. */
	scene_picture: string;
	lock_door_icon_name: string;
	lock_build_icon: string;
	/** Price of the building, in gold. Buildings with the price 0 open automatically. */
	unlock_cost: Amount;
	icon_pos: Pos | [];
	name_pos: Pos | [];
	item_pos: Pos;
	coin_pos: Pos;
	sign_pos: Pos | [];
	/** Monsters that walk around in a cave's window (keys of `TMonster`). Empty for other buildings. */
	init_monster_id: number[];
	/** The four goods of a store (keys of `TItem`). Empty for other buildings. */
	output_item: number[];
	/** The four monster types of a cave (keys of `TMonsterType`). Empty for other buildings. */
	output_monster_type: number[];
	/** Building level from which each staff seat can be unlocked. */
	worker_pos_unlock_level: number[];
	/** Price of each staff seat, in gold. The free seats come first. */
	worker_pos_cost: number[];
	/** Prices of a store's cargo slots or a cave's cages, in gold: one list for each staff seat. */
	item_post_unlock_cost: number[][];
	/** Prices of the customer seats, in gold: one list for each staff seat. Free seats come first. */
	customer_pos_cost: number[][];
	/**
	 * Experience from each level to the next. For example, `exp_cost[3]` leads from level 3 to level 4. Empty for
	 * buildings without levels.
	 */
	exp_cost: number[];
	/** Building level from which each skill in `building_skill` can be bought. */
	building_skill_unlock_level: number[];
	building_skill: number[];
	building_skill_cost: Amount[];
	spine_pos: Pos | [];
	/**
	 * Position of the lock that is visible while the player's level is too low. If the list is empty, the lock is at
	 * `sign_pos`.
	 */
	lock_door_pos: Pos | [];
}

@TableTool.RegirsterTable
export class TBuilding extends TableBase<TBuildingRow>("TBuilding") {}

export function isStore({ output_item }: TBuildingRow): boolean {
	return output_item.length > 0;
}

export function isCave({ output_monster_type }: TBuildingRow): boolean {
	return output_monster_type.length > 0;
}

/** Goods of a store in one quality. For example, the id 243 stands for building 2, goods 4, quality 3. */
export interface TBuildingItemRow {
	id: number;
	name: string;
	quality: number;
	building_id: number;
	icon: string;
	desc: string;
	/** Basic price of one unit, in gold. */
	price: number;
	/** Production time of one batch, in seconds. Bonuses can shorten this time. */
	output_item_cd: number;
	/** Number of units in a batch. Bonuses can add units. */
	output_num: number;
	/** Time that a customer needs to buy one unit, in seconds. Bonuses can shorten this time. */
	by_time: number;
	/** Chance in percent that the customer gets the wish `event_id` after buying the goods. */
	event_rate: number;
	event_id: number;
}

@TableTool.RegirsterTable
export class TBuildingItem extends TableBase<TBuildingItemRow>("TBuildingItem") {}

export interface TBuildingSkillRow {
	id: number;
	type: EnumWorkerSkillType;
	/** Size of the bonus: a percentage, or a number of units, levels or slots. Replaces "%s" in `desc`. */
	args1: number;
	/** 1 if the skill works in all buildings, 2 if the skill works only in its own building. */
	range_id: number;
	desc: string;
	icon: string;
}

@TableTool.RegirsterTable
export class TBuildingSkill extends TableBase<TBuildingSkillRow>("TBuildingSkill") {}

/** Way from one building to another. The way from a building to itself is a single point. */
export interface TBuildingPathRow {
	id: number;
	start_id: number;
	target_id: number;
	path_pos: Pos[];
}

@TableTool.RegirsterTable
export class TBuildingPath extends TableBase<TBuildingPathRow>("TBuildingPath") {}
