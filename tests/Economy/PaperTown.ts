import { GOLD, POWER } from "@tests/ids";
import { TBuilding, TMonsterArena, TWorker } from "@/Datas/TableConfig";

/** A staff seat that is open. Nobody works there while `worker` is 0. */
export interface Seat {
	worker: number;
	customers: number;
	/** Open places for goods, or cages. */
	cargo: number;
}

/** A building that the player owns; those that nobody can work in have no seats. */
export interface House {
	level: number;
	exp: number;
	seats: Seat[];
	/** How many building skills are bought, in their order. */
	skills: number;
}

/** A town on paper: everything that decides its income, and nothing that moves. */
export interface PaperTown {
	level: number;
	items: Record<number, number>;
	houses: Record<number, House>;
	workers: number[];
	/** The level of a worker's first skill, where it is above 1. */
	skillLevels: Record<number, number>;
	/** How many monsters the arena holds. */
	arena: number;
}

export function newPaperTown(): PaperTown {
	const free = TMonsterArena.Select((row) => row.cost.length === 0).map((row) => row.id);
	return {
		level: 1,
		items: { [GOLD]: 200, [POWER]: 20 },
		houses: {},
		workers: TWorker.Select((row) => row.unlock_item_cost.length === 0).map((row) => row.id),
		skillLevels: {},
		arena: Math.max(...free) + 1,
	};
}

export const countOf = (town: PaperTown, item: number) => town.items[item] ?? 0;

/** A worker's card is the worker. */
export function add(town: PaperTown, [item, count]: readonly number[]): void {
	if (item > 3000 && item < 4000) town.workers.push(item - 3000);
	else town.items[item] = countOf(town, item) + count;
}

/** The tavern and the first cave open with somebody at work. */
const AT_WORK: Record<number, number> = { 1: 1, 12: 129 };

export function openHouse(town: PaperTown, id: number): void {
	const hasStaff = buildingOf(id).worker_pos_cost.length > 0;
	town.houses[id] = { level: 1, exp: 0, skills: 0, seats: hasStaff ? [newSeat(id, 0, AT_WORK[id] ?? 0)] : [] };
}

export function newSeat(house: number, index: number, worker: number): Seat {
	const { item_post_unlock_cost, customer_pos_cost } = buildingOf(house);
	const free = (costs: number[] = []) => costs.filter((cost) => cost === 0).length;
	return { worker, customers: free(customer_pos_cost[index]), cargo: free(item_post_unlock_cost[index]) };
}

/** The plainest worker for a seat. */
export const firstWorker = (house: number, seat: number) =>
	TWorker.Select((row) => row.building_id === house && row.building_pos_index === seat + 1 && row.quality === 1)[0].id;

/** The gold spent in a house is its experience. */
export function grow(town: PaperTown, id: number, gold: number): void {
	const house = town.houses[id];
	const { exp_cost, worker_pos_cost, worker_pos_unlock_level } = buildingOf(id);
	house.exp += gold;
	while (house.level < exp_cost.length && house.exp >= exp_cost[house.level]) {
		house.exp -= exp_cost[house.level];
		house.level++;
	}
	const next = house.seats.length;
	const isFree = worker_pos_cost[next] === 0 && house.level >= worker_pos_unlock_level[next];
	if (isFree) house.seats.push(newSeat(id, next, 0));
}

export function buildingOf(id: number) {
	const row = TBuilding.getConfig(id);
	if (!row) throw new Error(`TBuilding has no row ${id}.`);
	return row;
}
