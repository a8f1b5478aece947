import type { EnumNotice } from "../Enums/EnumNotice";
import type { EnumSystem } from "../Enums/EnumSystem";
import type { EnumWhereSpawn } from "../Enums/EnumWhereSpawn";
import type { EnumWindowType } from "../Enums/EnumWindowType";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";

/** Feature of the game that unlocks at a player level. */
export interface TSystemRow {
	id: EnumSystem;
	/** Name of the `EnumSystem` member. */
	enum: string;
	name: string;
	/** Toast after a tap on the feature's locked button. Empty if the feature has no such button. */
	tips: string;
	unlock_level: number;
	close_level: number;
}

@TableTool.RegirsterTable
export class TSystem extends TableBase<TSystemRow>("TSystem") {}

export interface TNoticeInfoRow {
	id: EnumNotice;
	/** Name of the `EnumNotice` member. */
	key: string;
	hint: string;
	/** Order of new notices. Lower numbers are shown first. */
	weight: number;
	icon: string;
	/** Window that a tap on the notice opens. Not used for `eNotEnoughHeroCount` and `eBuildStoreFinish`. */
	target_win: `${EnumWindowType}`;
}

@TableTool.RegirsterTable
export class TNoticeInfo extends TableBase<TNoticeInfoRow>("TNoticeInfo") {}

/** Size of heroes or monsters in one place of the game. */
export interface TRoleScaleRow {
	id: EnumWhereSpawn;
	/** Name of the `EnumWhereSpawn` member. */
	enum: string;
	des: string;
	/** Scale of the whole figure. */
	scale: number;
	/** Scale of the body only. */
	role_scale: number;
	bubble_scale: number;
	/** Height of the bubble over the figure's position, in design units. */
	bubble_pos: number;
}

@TableTool.RegirsterTable
export class TRoleScale extends TableBase<TRoleScaleRow>("TRoleScale") {}
