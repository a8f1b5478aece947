/*
 * Works out what a worker sells in a store and what the caves catch, from the tables and the
 * skills bought for the building. Both paths start at the worker's first skill, whose args1 names
 * an item row in productOf() but a monster in catchOf(). Both then apply the building's bonuses
 * through skillBonus(), which remembers its sums for all towns.
 */
import {
	EnumWorkerSkillType,
	TBuildingItem,
	TBuildingSkill,
	TConfig,
	TMonster,
	TWorker,
	TWorkerSkill,
	TWorkerSkillLevel,
} from "@/Datas/TableConfig";
import { buildingOf, type PaperTown } from "./PaperTown";

export interface Product {
	good: number;
	price: number;
	batch: number;
	batchSeconds: number;
	buySeconds: number;
	/** The wish that a purchase may bring, and its chance in per cent. */
	wish: number;
	wishRate: number;
}

export function productOf(town: PaperTown, house: number, worker: number): Product | undefined {
	const skill = firstSkillOf(worker);
	// An empty seat or a skill without an item gives undefined, and sell() then sells nothing.
	const row = skill && TBuildingItem.getConfig(skill.args1);
	if (!row) return undefined;
	const bonus = (type: EnumWorkerSkillType) => skillBonus(town, house, type);
	const level = (town.skillLevels[worker] ?? 1) + bonus(EnumWorkerSkillType.eItem);
	// The coefficient is in per cent: 20 makes the worth 1.2, and a missing one leaves it at 1.
	const worth = 1 + (TWorkerSkillLevel.getConfig(level)?.[`price_coe_${skill.args2}`] ?? 0) / 100;
	// A bonus raises the speed, so it divides the time: 10 seconds with a bonus of 50 are 10 /
	// 1.5, cut to 6. The result is at least 1, as minuteOf() divides by batchSeconds.
	const faster = (seconds: number, type: EnumWorkerSkillType) =>
		Math.max(1, Math.trunc(seconds / (1 + bonus(type) / 100)));
	// The price is cut to a whole number only after both factors: 15 * 1.2 * 1.1 = 19.8 becomes
	// 19.
	return {
		good: skill.item_id,
		price: Math.trunc(row.price * worth * (1 + bonus(EnumWorkerSkillType.eItemPrice) / 100)),
		batch: row.output_num + bonus(EnumWorkerSkillType.eItemCount),
		batchSeconds: faster(row.output_item_cd, EnumWorkerSkillType.eCreateSpeed),
		buySeconds: faster(row.by_time, EnumWorkerSkillType.eBuySpeed),
		wish: row.event_id,
		wishRate: row.event_rate,
	};
}

/** The monsters that the caves give in a minute. */
export function catchOf(town: PaperTown): { monster: number; count: number }[] {
	const batch = TConfig.getConfig(56)?.args as number;
	const caves = [12, 13, 14, 15].filter((cave) => cave in town.houses);
	return caves.flatMap((cave) => {
		const speed = 1 + skillBonus(town, cave, EnumWorkerSkillType.eCreateSpeed) / 100;
		// Seats that catch the same monster stay separate entries. With a batch of 2, a speed of
		// 1.5 and a catch time of 30 seconds, a seat gives 60 * 2 * 1.5 / 30 = 6 a minute.
		return town.houses[cave].seats.flatMap(({ worker }) => {
			const row = TMonster.getConfig(firstSkillOf(worker)?.args1 ?? 0);
			return row ? [{ monster: row.id, count: (60 * batch * speed) / row.catch_time }] : [];
		});
	});
}

export const firstSkillOf = (worker: number) =>
	TWorkerSkill.getConfig(TWorker.getConfig(worker)?.worker_skill_id[0] ?? 0);

const known = new Map<string, number>();

function skillBonus(town: PaperTown, house: number, type: EnumWorkerSkillType): number {
	const { skills } = town.houses[house];
	// Skills are bought in table order, so their number alone tells which ones a building has.
	// That makes the key valid for every town, as long as the tables stay the same.
	const key = `${house} ${skills} ${type}`;
	const bonus = known.get(key) ?? bonusOf(buildingOf(house).building_skill.slice(0, skills), type);
	known.set(key, bonus);
	return bonus;
}

function bonusOf(bought: number[], type: EnumWorkerSkillType): number {
	return bought.reduce((sum, id) => {
		const skill = TBuildingSkill.getConfig(id);
		return skill?.type === type ? sum + skill.args1 : sum;
	}, 0);
}
