import type { TBuildingRow } from "@/Datas/TableConfig";

/**
 * Returns the prices of purchases that could raise a building by two levels. A task would count such a purchase as only
 * one level.
 */
export function doubleJumps(row: TBuildingRow): number[] {
	const { exp_cost, building_skill_unlock_level, building_skill_cost, worker_pos_unlock_level } = row;

	/**
	 * Returns whether a purchase could raise the building by two levels. `spent` is the gold that was spent in the
	 * building before.
	 */
	const jumps = (price: number, unlockLevel: number, spent: number) => {
		let level = 1;
		for (let left = spent; level < exp_cost.length && left >= exp_cost[level]; level++) left -= exp_cost[level];
		return price > (exp_cost[Math.max(level, unlockLevel) + 1] ?? Number.POSITIVE_INFINITY);
	};

	let spent = 0;
	const seats = worker_pos_unlock_level.flatMap((from, seat) => {
		const staff = row.worker_pos_cost[seat];
		const before = spent;
		spent += staff;
		const slots = [row.item_post_unlock_cost[seat], row.customer_pos_cost[seat] ?? []].flatMap((prices) => {
			let paid = spent;
			return prices.filter((price) => {
				paid += price;
				return jumps(price, from, paid - price);
			});
		});
		return jumps(staff, from, before) ? [staff, ...slots] : slots;
	});
	const skills = building_skill_cost.filter(([, gold], i) => jumps(gold, building_skill_unlock_level[i], 0));
	return [...seats, ...skills.map(([, gold]) => gold)];
}
