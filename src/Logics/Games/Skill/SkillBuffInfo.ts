import type { EnumWorkerSkillType } from "@/Datas/TableConfig";

/** Sums of bonuses by skill type: percentages, or numbers of extra units, levels or slots. */
export class SkillBuffInfo {
	readonly values: Partial<Record<EnumWorkerSkillType, number>> = {};

	Add(type: EnumWorkerSkillType, value: number): void {
		this.values[type] = (this.values[type] ?? 0) + value;
	}

	Merge(other: SkillBuffInfo): void {
		for (const type in other.values) this.Add(Number(type), other.Get(Number(type)));
	}

	Get(type: EnumWorkerSkillType): number {
		return this.values[type] || 0;
	}

	Clear(): void {
		for (const type in this.values) this.values[Number(type) as EnumWorkerSkillType] = 0;
	}
}
