import type { TBuildingRow } from "@/Datas/TableConfig";

const sum = (costs: number[] = []) => costs.reduce((a, b) => a + b, 0);

/** Returns the total price of all seats, slots and skills that a building with this level offers, in gold. */
export function spendable(row: TBuildingRow, level: number): number {
	const seats = row.worker_pos_unlock_level.map((from, i) =>
		from > level ? 0 : row.worker_pos_cost[i] + sum(row.item_post_unlock_cost[i]) + sum(row.customer_pos_cost[i]),
	);
	const skills = row.building_skill_cost.filter((_, i) => row.building_skill_unlock_level[i] <= level);
	return sum(seats) + sum(skills.map(([, gold]) => gold));
}
