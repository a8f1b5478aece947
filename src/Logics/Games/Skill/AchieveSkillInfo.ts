import type { EnumWorkerSkillType } from "@/Datas/TableConfig";

type Fractions = Record<number, number>;

/** Bonuses from achievements, as fractions: 0.15 for 15 %. */
export class AchieveSkillInfo {
	/** Bonuses for the whole town by skill type. */
	readonly global: Fractions = {};
	readonly builds: Fractions = {};
	readonly items: Fractions = {};

	Clear(): void {
		for (const fractions of [this.global, this.builds, this.items]) {
			for (const key in fractions) fractions[key] = 0;
		}
	}

	/** Adds a bonus for the whole town. `value` is in percent. */
	UpdateGlobal(type: EnumWorkerSkillType, value: number): void {
		add(this.global, type, value);
	}

	/** Adds a bonus for one building. `value` is in percent. */
	UpdateBuild(buildingId: number, value: number): void {
		add(this.builds, buildingId, value);
	}

	/** Adds a bonus for one item. `value` is in percent. */
	UpdateItems(itemId: number, value: number): void {
		add(this.items, itemId, value);
	}
}

function add(fractions: Fractions, key: number, value: number): void {
	fractions[key] = (fractions[key] ?? 0) + value / 100;
}
