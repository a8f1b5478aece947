import type { EnumWorkerSkillType } from "@/Datas/TableConfig";

type Fractions = Record<number, number>;

/** The bonuses of achievements as fractions, 0.15 for 15 %: for the whole town, for one building, for one item. */
export class AchieveSkillInfo {
	/** By skill type. */
	readonly global: Fractions = {};
	readonly builds: Fractions = {};
	readonly items: Fractions = {};

	Clear(): void {
		for (const fractions of [this.global, this.builds, this.items]) {
			for (const key in fractions) fractions[key] = 0;
		}
	}

	/** In per cent, like the other two. */
	UpdateGlobal(type: EnumWorkerSkillType, value: number): void {
		add(this.global, type, value);
	}

	UpdateBuild(buildingId: number, value: number): void {
		add(this.builds, buildingId, value);
	}

	UpdateItems(itemId: number, value: number): void {
		add(this.items, itemId, value);
	}
}

function add(fractions: Fractions, key: number, value: number): void {
	fractions[key] = (fractions[key] ?? 0) + value / 100;
}
