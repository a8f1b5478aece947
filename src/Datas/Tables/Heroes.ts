import type { EnumHeroTargetType } from "../Enums/EnumHeroTargetType";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";

export interface THeroRow {
	id: number;
	name: string;
	/** School of the hero (key of `THeroSchool`). */
	sect: number;
	/** Element of the hero (key of `TFiveElement`). */
	hero_prop: number;
	sex: number;
	attack: number;
	hp: number;
	/** Time between two strikes, in milliseconds. */
	attack_speed: number;
	hero_sf: string;
	hero_icon: string;
	hero_prefab: string;
	ani_attack: string;
	ani_move: string;
	ani_idle: string;
}

@TableTool.RegirsterTable
export class THero extends TableBase<THeroRow>("THero") {}

export interface THeroNeedRow {
	/** Player level. */
	level: number;
	/**
	 * Weights for the number of different goods that a new hero wants to buy. The entry at index 2 stands for two
	 * different goods.
	 */
	item_type_num_weight: number[];
}

@TableTool.RegirsterTable
export class THeroNeed extends TableBase<THeroNeedRow>("THeroNeed") {}

export interface THeroSchoolRow {
	id: number;
	sect_name: string;
}

@TableTool.RegirsterTable
export class THeroSchool extends TableBase<THeroSchoolRow>("THeroSchool") {}

/** One of the five elements: metal, wood, water, fire or earth. */
export interface TFiveElementRow {
	id: number;
	name: string;
	icon: string;
}

@TableTool.RegirsterTable
export class TFiveElement extends TableBase<TFiveElementRow>("TFiveElement") {}

/** Wish of a hero: to buy goods, to fight a monster or to sell spoils. Row 0 stands for no wish. */
export interface THeroTargetEventRow {
	id: number;
	name: string;
	/** Picture in the bubble over the hero when the hero gets this wish in the town. */
	extra_icon: string;
	icon: string;
	building_id: number;
	/**
	 * Building that must be unlocked before heroes can have the wish. A building with levels must also have reached
	 * `unlock_level`.
	 */
	unlock_building_id: number;
	unlock_level: number;
	event_type: EnumHeroTargetType;
	/** Object of the wish: goods or spoils (key of `TItem`), or a monster type (key of `TMonsterType`). */
	event_type_args: number;
	price: number;
	min_num: number;
	max_num: number;
	/** Workers who produce the goods or catch the monsters. Empty for wishes to sell spoils. */
	worker_id_arr: number[];
}

@TableTool.RegirsterTable
export class THeroTargetEvent extends TableBase<THeroTargetEventRow>("THeroTargetEvent") {}
