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
 * Bonus of an achievement. Raises the price of the goods `item_id` or of all goods of the building `building_id`, or
 * has the effect `skill_id` in the whole town. Only one of the three fields is set, the other two are 0.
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
