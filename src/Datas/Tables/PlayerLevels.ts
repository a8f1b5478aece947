import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount } from "./kinds";

export interface TPlayerLevelConfigRow {
	level: number;
	/** Fame from this level to the next. Has no effect, because players rise through the level tasks. */
	exp: number;
	icon: string;
	icon_num: string;
	/** Title of a player with this level. */
	desc: string;
	/** Number of heroes at which the town counts as full. */
	hero_num_limit: number;
	start_chat_id: number;
	/** Factor by which the reward for a killed monster of quality 1 is multiplied. */
	quality_coe_1: number;
	quality_coe_2: number;
	quality_coe_3: number;
	quality_coe_4: number;
	/** Reward for rising from this level to the next. */
	reward_item: Amount[];
}

@TableTool.RegirsterTable
export class TPlayerLevelConfig extends TableBase<TPlayerLevelConfigRow>("TPlayerLevelConfig") {}

/** Line of the dialogue in the level-up window. */
export interface TLevelChatConfigRow {
	chat_id: number;
	role_name: string;
	role_sf: string;
	/** 1 if the speaker stands on the right, 0 if on the left. */
	is_right: number;
	centent: string;
	/** Id of the next line. 0 if this is the last line. */
	next_id: number;
}

@TableTool.RegirsterTable
export class TLevelChatConfig extends TableBase<TLevelChatConfigRow>("TLevelChatConfig") {}

/** Earnings for each hero who visits the town while the game is closed. */
export interface TOfflineCoeConfigRow {
	/** Player level. */
	level: number;
	/** Gold for each hero. */
	coin_coe: number;
	/** Fame for each hero. */
	honor_coe: number;
}

@TableTool.RegirsterTable
export class TOfflineCoeConfig extends TableBase<TOfflineCoeConfigRow>("TOfflineCoeConfig") {}
