import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount } from "./kinds";

export interface TPlayerLevelConfigRow {
	level: number;
	/** The fame that leads to the next level. */
	exp: number;
	icon: string;
	icon_num: string;
	/** The level's title. */
	desc: string;
	/** The most heroes in the town. */
	hero_num_limit: number;
	start_chat_id: number;
	/** The factors on a kill's reward, by the monster's quality. */
	quality_coe_1: number;
	quality_coe_2: number;
	quality_coe_3: number;
	quality_coe_4: number;
	/** Given for rising from this level to the next. */
	reward_item: Amount[];
}

@TableTool.RegirsterTable
export class TPlayerLevelConfig extends TableBase<TPlayerLevelConfigRow>("TPlayerLevelConfig") {}

/** A line of the dialogue in the level-up window. */
export interface TLevelChatConfigRow {
	chat_id: number;
	role_name: string;
	role_sf: string;
	/** 1: the portrait stands on the right. */
	is_right: number;
	centent: string;
	/** 0 ends the dialogue. */
	next_id: number;
}

@TableTool.RegirsterTable
export class TLevelChatConfig extends TableBase<TLevelChatConfigRow>("TLevelChatConfig") {}

/** What each hero that is served while the player is away brings. */
export interface TOfflineCoeConfigRow {
	/** The player level. */
	level: number;
	/** Gold. */
	coin_coe: number;
	/** Fame. */
	honor_coe: number;
}

@TableTool.RegirsterTable
export class TOfflineCoeConfig extends TableBase<TOfflineCoeConfigRow>("TOfflineCoeConfig") {}
