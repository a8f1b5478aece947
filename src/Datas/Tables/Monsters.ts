import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount } from "./kinds";

export interface TMonsterRow {
	id: number;
	name: string;
	icon: string;
	desc: string;
	/** Cave where the monster is caught. */
	building_id: number;
	/** Worker who catches the monster. */
	worker_id: number;
	quality: number;
	attack: number;
	hp: number;
	/** Time between two strikes, in milliseconds. */
	attack_speed: number;
	skill_name: string;
	/** Time to catch one batch, in seconds. Bonuses can shorten this time. */
	catch_time: number;
	add_building_exp: number;
	/** Chance that the killed monster drops spoils, in percent. `event_id_2` is the hero's wish to sell these spoils. */
	event_rate_2: number;
	event_id_2: number;
	/**
	 * Chance that the hero gets the wish `event_id` after killing the monster, in percent. Applies only to heroes who
	 * came to the town with the wish for this fight.
	 */
	event_rate: number;
	event_id: number;
	monster_prefab: string;
	ani_attack: string;
	ani_move: string;
	ani_idle: string;
	/** Basic reward for killing the monster: first gold, then fame. */
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TMonster extends TableBase<TMonsterRow>("TMonster") {}

/** Group of monsters. The caves and the wishes of heroes refer to these groups. */
export interface TMonsterTypeRow {
	type: number;
	building_id: number;
	type_icon: string;
	monster_id: number[];
}

@TableTool.RegirsterTable
export class TMonsterType extends TableBase<TMonsterTypeRow>("TMonsterType") {}

export interface TMonsterArenaRow {
	/** Number of monsters that fit into the arena before the player buys one more place. */
	id: number;
	bz: string;
	/**
	 * Price of one more place in the arena. If there are two entries, the player pays only one of them. Empty for places
	 * that every player has.
	 */
	cost: Amount[];
}

@TableTool.RegirsterTable
export class TMonsterArena extends TableBase<TMonsterArenaRow>("TMonsterArena") {}
