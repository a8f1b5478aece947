import type { EnumNotice } from "../Enums/EnumNotice";
import type { EnumSystem } from "../Enums/EnumSystem";
import type { EnumWhereSpawn } from "../Enums/EnumWhereSpawn";
import type { EnumWindowType } from "../Enums/EnumWindowType";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";

/** A part of the game that unlocks by player level. */
export interface TSystemRow {
	id: EnumSystem;
	/** The name of its `EnumSystem` member. */
	enum: string;
	name: string;
	/** Shown on its locked button. */
	tips: string;
	unlock_level: number;
	close_level: number;
}

@TableTool.RegirsterTable
export class TSystem extends TableBase<TSystemRow>("TSystem") {}

export interface TNoticeInfoRow {
	id: EnumNotice;
	/** The name of its `EnumNotice` member. */
	key: string;
	hint: string;
	/** Lower ones show first. */
	weight: number;
	icon: string;
	/** Opened by a tap. */
	target_win: `${EnumWindowType}`;
}

@TableTool.RegirsterTable
export class TNoticeInfo extends TableBase<TNoticeInfoRow>("TNoticeInfo") {}

/** How large a hero or a monster is in one place. */
export interface TRoleScaleRow {
	id: EnumWhereSpawn;
	/** The name of its `EnumWhereSpawn` member. */
	enum: string;
	des: string;
	/** Of the whole role. */
	scale: number;
	/** Of its body. */
	role_scale: number;
	bubble_scale: number;
	/** The height of the bubble over the role. */
	bubble_pos: number;
}

@TableTool.RegirsterTable
export class TRoleScale extends TableBase<TRoleScaleRow>("TRoleScale") {}
