import { type EnumWorkerSkillType, TBuildingSkill } from "@/Datas/TableConfig";
import { SkillBuffInfo } from "./SkillBuffInfo";

/** `range_id` of a skill that works for the whole town. */
const WHOLE_TOWN = 1;

/** Bonuses from building skills, for the whole town and for single buildings. */
export class BuildSkillInfo {
	readonly global = new SkillBuffInfo();
	readonly builds: Record<number, SkillBuffInfo> = {};

	/**
	 * Returns the sum of the building's bonuses of this type, divided by 100. Multiply the result by 100 for bonuses that
	 * are not percentages.
	 */
	GetVal(type: EnumWorkerSkillType, buildingId: number): number {
		return (this.global.Get(type) + (this.builds[buildingId]?.Get(type) ?? 0)) / 100;
	}

	/** Removes the building's own bonuses. Bonuses for the whole town stay in `global`. */
	Clear(buildingId: number): void {
		this.builds[buildingId]?.Clear();
	}

	/** Adds the bonuses of these skills. Skills that the player has not bought are null or undefined. */
	UpdateBuild(buildingId: number, skillIds: readonly (number | null | undefined)[]): void {
		this.builds[buildingId] ??= new SkillBuffInfo();
		for (const id of skillIds) {
			const skill = id ? TBuildingSkill.getConfig(id) : undefined;
			if (!skill) continue;
			const sums = skill.range_id === WHOLE_TOWN ? this.global : this.builds[buildingId];
			sums.Add(skill.type, skill.args1);
		}
	}
}
