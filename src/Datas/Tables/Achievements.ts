import type { EnumTaskType } from "../Enums/EnumTaskType";
import type { EnumWorkerSkillType } from "../Enums/EnumWorkerSkillType";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount } from "./kinds";

export interface TAchievementInfoRow {
	id: number;
	/** Level of the hero statue to which the achievement belongs. */
	hero_status_id: number;
	icon: string;
	/** Text of the achievement. "%s" is replaced by `task_args`. */
	desc: string;
	target_type: EnumTaskType;
	/** Id of the goods, building or item that counts. 0 if all ids count. */
	item_type_args: number;
	/** Count at which the achievement is complete. */
	task_args: number;
	/** Bonus for completing the achievement (key of `TAchievementSkillInfo`). */
	achievement_skill_id: number;
	/** Reward: diamonds and hero badges. */
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TAchievementInfo extends TableBase<TAchievementInfoRow>("TAchievementInfo") {}

/**
 * Bonus of an achievement, for one item (`item_id`), one building (`building_id`) or the whole town (`skill_id`). The
 * other two of these fields are 0.
 */
export interface TAchievementSkillInfoRow {
	id: number;
	/** Text of the bonus. "%s" is replaced by `args`. */
	name: string;
	item_id: number;
	building_id: number;
	skill_id: EnumWorkerSkillType | 0;
	/** Size of the bonus, in percent. */
	args: number;
}

@TableTool.RegirsterTable
export class TAchievementSkillInfo extends TableBase<TAchievementSkillInfoRow>("TAchievementSkillInfo") {}

export interface TAchievementLevelInfoRow {
	level: number;
	/** Number of hero badges for the next level. 0 at the last level. */
	exp: number;
	icon: string;
	name: string;
}

@TableTool.RegirsterTable
export class TAchievementLevelInfo extends TableBase<TAchievementLevelInfoRow>("TAchievementLevelInfo") {}
