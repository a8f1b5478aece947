import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount } from "./kinds";

export interface TMonsterRow {
	id: number;
	name: string;
	icon: string;
	desc: string;
	/** The cave that breeds it. */
	building_id: number;
	/** The worker who breeds it. */
	worker_id: number;
	quality: number;
	attack: number;
	hp: number;
	/** Milliseconds between two strikes. */
	attack_speed: number;
	skill_name: string;
	/** Seconds to breed one. */
	catch_time: number;
	add_building_exp: number;
	/** Per cent: the chance that a kill gives its spoils and the wish `event_id_2` to sell them. */
	event_rate_2: number;
	event_id_2: number;
	/** Per cent: the chance that a kill gives the wish `event_id`. */
	event_rate: number;
	event_id: number;
	monster_prefab: string;
	ani_attack: string;
	ani_move: string;
	ani_idle: string;
	/** Of a kill: gold first, then fame. */
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TMonster extends TableBase<TMonsterRow>("TMonster") {}

/** A group of monsters that a wish or a cave names. */
export interface TMonsterTypeRow {
	type: number;
	building_id: number;
	type_icon: string;
	monster_id: number[];
}

@TableTool.RegirsterTable
export class TMonsterType extends TableBase<TMonsterTypeRow>("TMonsterType") {}

export interface TMonsterArenaRow {
	/** A capacity of the arena. */
	id: number;
	bz: string;
	/** The price of one more place; empty: no extension here. */
	cost: Amount[];
}

@TableTool.RegirsterTable
export class TMonsterArena extends TableBase<TMonsterArenaRow>("TMonsterArena") {}
