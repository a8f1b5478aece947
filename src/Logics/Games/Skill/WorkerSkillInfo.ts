import type { EnumWorkerSkillType } from "@/Datas/TableConfig";
import { SkillBuffInfo } from "./SkillBuffInfo";

/** The bonuses that workers give: to the whole town, and to the building where they work. */
export class WorkerSkillInfo {
	readonly global = new SkillBuffInfo();
	readonly build: Record<number, SkillBuffInfo> = {};

	/** A fraction: 0.15 for 15 %. */
	GetVal(type: EnumWorkerSkillType, buildingId: number): number {
		return (this.global.Get(type) + (this.build[buildingId]?.Get(type) ?? 0)) / 100;
	}

	ClearGlobalSkill(): void {
		this.global.Clear();
	}

	UpdateGlobalSkill(buff: SkillBuffInfo): void {
		this.global.Merge(buff);
	}

	/** A building that has no sums yet gets them here. */
	ClearBuildSkill(buildingId: number): void {
		if (this.build[buildingId]) this.build[buildingId].Clear();
		else this.build[buildingId] = new SkillBuffInfo();
	}

	UpdateBuildSkill(buildingId: number, buff: SkillBuffInfo): void {
		this.build[buildingId].Merge(buff);
	}
}
