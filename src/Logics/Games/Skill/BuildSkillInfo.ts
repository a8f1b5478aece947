import { type EnumWorkerSkillType, TBuildingSkill } from "@/Datas/TableConfig";
import { SkillBuffInfo } from "./SkillBuffInfo";

/** `range_id` of a skill that counts for the whole town. */
const WHOLE_TOWN = 1;

/** The bonuses of the skills that are bought for buildings: for the whole town, and for the building itself. */
export class BuildSkillInfo {
	readonly global = new SkillBuffInfo();
	readonly builds: Record<number, SkillBuffInfo> = {};

	/** A fraction: 0.15 for 15 %. */
	GetVal(type: EnumWorkerSkillType, buildingId: number): number {
		return (this.global.Get(type) + (this.builds[buildingId]?.Get(type) ?? 0)) / 100;
	}

	/** Only the building's own: what its skills gave the town stays in `global`. */
	Clear(buildingId: number): void {
		this.builds[buildingId]?.Clear();
	}

	/** Adds the skills; places where none is bought are empty. */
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
