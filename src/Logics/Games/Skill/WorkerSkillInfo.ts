import type { EnumWorkerSkillType } from "@/Datas/TableConfig";
import { SkillBuffInfo } from "./SkillBuffInfo";

/** Bonuses from workers for the whole town, and for the building where each worker is employed. */
export class WorkerSkillInfo {
	readonly global = new SkillBuffInfo();
	readonly build: Record<number, SkillBuffInfo> = {};

	/**
	 * Returns the sum of the global bonuses and the building's bonuses of this type, divided by 100. Multiply the result
	 * by 100 for bonuses that are not percentages.
	 */
	GetVal(type: EnumWorkerSkillType, buildingId: number): number {
		return (this.global.Get(type) + (this.build[buildingId]?.Get(type) ?? 0)) / 100;
	}

	ClearGlobalSkill(): void {
		this.global.Clear();
	}

	UpdateGlobalSkill(buff: SkillBuffInfo): void {
		this.global.Merge(buff);
	}

	/** Sets the building's bonuses back to 0. Creates the record if the building has none. */
	ClearBuildSkill(buildingId: number): void {
		if (this.build[buildingId]) this.build[buildingId].Clear();
		else this.build[buildingId] = new SkillBuffInfo();
	}

	UpdateBuildSkill(buildingId: number, buff: SkillBuffInfo): void {
		this.build[buildingId].Merge(buff);
	}
}
