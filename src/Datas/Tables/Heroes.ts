import type { EnumHeroTargetType } from "../Enums/EnumHeroTargetType";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";

export interface THeroRow {
	id: number;
	name: string;
	/** Its `THeroSchool`. */
	sect: number;
	/** Its `TFiveElement`. */
	hero_prop: number;
	sex: number;
	attack: number;
	hp: number;
	/** Milliseconds between two strikes. */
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
	/** The player level. */
	level: number;
	/** Entry N weighs the chance of N wishes for goods. */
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

/** Metal, wood, water, fire and earth. */
export interface TFiveElementRow {
	id: number;
	name: string;
	icon: string;
}

@TableTool.RegirsterTable
export class TFiveElement extends TableBase<TFiveElementRow>("TFiveElement") {}

/** A wish that leads heroes to a building. */
export interface THeroTargetEventRow {
	id: number;
	name: string;
	/** The bubble over the hero. */
	extra_icon: string;
	icon: string;
	building_id: number;
	/** Drawn only when this building is unlocked and has reached `unlock_level`. */
	unlock_building_id: number;
	unlock_level: number;
	event_type: EnumHeroTargetType;
	/** The goods, the `TMonsterType` or the spoils. */
	event_type_args: number;
	price: number;
	min_num: number;
	max_num: number;
	/** The workers who produce what is wished. */
	worker_id_arr: number[];
}

@TableTool.RegirsterTable
export class THeroTargetEvent extends TableBase<THeroTargetEventRow>("THeroTargetEvent") {}
