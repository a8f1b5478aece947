import type { EnumTaskType } from "../Enums/EnumTaskType";
import type { EnumWorkerSkillType } from "../Enums/EnumWorkerSkillType";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount } from "./kinds";

export interface TAchievementInfoRow {
	id: number;
	/** The level of the hero statue that it belongs to. */
	hero_status_id: number;
	icon: string;
	/** "%s" stands for the count. */
	desc: string;
	target_type: EnumTaskType;
	/** The one item or building that counts; 0: any. */
	item_type_args: number;
	/** The count that completes it. */
	task_args: number;
	/** The bonus that it grants once claimed. */
	achievement_skill_id: number;
	/** Diamonds and hero badges. */
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TAchievementInfo extends TableBase<TAchievementInfoRow>("TAchievementInfo") {}

/** A bonus: for the item if there is one, else for the building, else for the whole town. */
export interface TAchievementSkillInfoRow {
	id: number;
	/** "%s" stands for `args`. */
	name: string;
	item_id: number;
	building_id: number;
	skill_id: EnumWorkerSkillType | 0;
	/** Per cent. */
	args: number;
}

@TableTool.RegirsterTable
export class TAchievementSkillInfo extends TableBase<TAchievementSkillInfoRow>("TAchievementSkillInfo") {}

export interface TAchievementLevelInfoRow {
	level: number;
	/** The hero badges that lead to the next level; 0: there is none. */
	exp: number;
	icon: string;
	name: string;
}

@TableTool.RegirsterTable
export class TAchievementLevelInfo extends TableBase<TAchievementLevelInfoRow>("TAchievementLevelInfo") {}
