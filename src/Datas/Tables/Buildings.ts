import type { EnumWorkerSkillType } from "../Enums/EnumWorkerSkillType";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount, Pos } from "./kinds";

export interface TBuildingRow {
	id: number;
	/** Its `EnumBuild` member. */
	key: string;
	name: string;
	/** The player level from which it can be unlocked. */
	unlock_level: number;
	icon: string;
	/** The highlight. */
	icon_effect: string;
	desc: string;
	/** Seconds of construction. */
	building_time: number;
	/** 1: a notice announces the end of construction. */
	need_tips: number;
	icon_in_building: string;
	icon_text_name: string;
	/** Empty: it doesn't move. */
	spine_path: string;
	/** Empty: it makes no sound. */
	click_sound: string;
	/** The background of a cave's window. */
	scene_picture: string;
	lock_door_icon_name: string;
	lock_build_icon: string;
	/** A count of 0: it unlocks by itself at `unlock_level`. */
	unlock_cost: Amount;
	icon_pos: Pos | [];
	name_pos: Pos | [];
	item_pos: Pos;
	coin_pos: Pos;
	sign_pos: Pos | [];
	/** Caves: the monsters that walk in the window. */
	init_monster_id: number[];
	/** The four goods; a building with goods is a store. */
	output_item: number[];
	/** The four monster groups; a building with groups is a cave. */
	output_monster_type: number[];
	/** For each staff seat the building level from which it can be unlocked. */
	worker_pos_unlock_level: number[];
	/** For each staff seat its gold; seats that cost 0 come first. */
	worker_pos_cost: number[];
	/** For each staff seat the gold of its cargo or monster seats; free ones come first. */
	item_post_unlock_cost: number[][];
	/** For each staff seat the gold of its customer seats; free ones come first. */
	customer_pos_cost: number[][];
	/** Entry L leads from level L to L + 1, entry 0 is 0; as many entries as levels. */
	exp_cost: number[];
	/** For each of the 20 skill slots the building level from which the skill can be bought. */
	building_skill_unlock_level: number[];
	building_skill: number[];
	building_skill_cost: Amount[];
	spine_pos: Pos | [];
	/** Empty: the locked door stands at `sign_pos`. */
	lock_door_pos: Pos | [];
}

@TableTool.RegirsterTable
export class TBuilding extends TableBase<TBuildingRow>("TBuilding") {}

/** A store's good in one quality: building * 100 + good (1 to 4) * 10 + quality. */
export interface TBuildingItemRow {
	id: number;
	name: string;
	quality: number;
	building_id: number;
	icon: string;
	desc: string;
	/** Gold for one unit. */
	price: number;
	/** Seconds that one batch takes. */
	output_item_cd: number;
	/** Units in a batch. */
	output_num: number;
	/** Seconds that a hero takes to buy one. */
	by_time: number;
	/** Per cent: the chance that a buyer gets the wish `event_id` too. */
	event_rate: number;
	event_id: number;
}

@TableTool.RegirsterTable
export class TBuildingItem extends TableBase<TBuildingItemRow>("TBuildingItem") {}

export interface TBuildingSkillRow {
	id: number;
	type: EnumWorkerSkillType;
	/** The bonus in per cent, which takes the place of "%s" in `desc`. */
	args1: number;
	/** 1: for all buildings, else for the one that owns the skill. */
	range_id: number;
	desc: string;
	icon: string;
}

@TableTool.RegirsterTable
export class TBuildingSkill extends TableBase<TBuildingSkillRow>("TBuildingSkill") {}

/** The way from one building to another; from a building to itself, its door. */
export interface TBuildingPathRow {
	id: number;
	start_id: number;
	target_id: number;
	path_pos: Pos[];
}

@TableTool.RegirsterTable
export class TBuildingPath extends TableBase<TBuildingPathRow>("TBuildingPath") {}
