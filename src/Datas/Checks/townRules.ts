/*
 * Holds the consistency rules for the tables of buildings, goods, monsters, hero wishes, post
 * cities and workers. Ids in these tables follow number patterns, so small helpers compute the
 * value that an id implies, and the predicates in the exported list compare it with the value
 * stored in the row. A predicate returns true when the row is in order, and its text states the
 * requirement. Several predicates look up rows of other tables, so a changed id or price in one
 * table can break a rule about another.
 */
import * as T from "../TableConfig";
import { CAVES, type Rule, rule, STORES } from "./Rule";

/**
 * Also serves as the plain numbers 1 to 4 for the goods of a store and for the four monsters
 * behind one kind of spoils.
 */
const QUALITIES = [1, 2, 3, 4];
/**
 * Compares by JSON text, so lists must agree in length and order, and the number 1 differs from
 * the string "1".
 */
const same = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);
/** Returns whether all prices of 0 come first. New players get the free slots and seats at the start of the list. */
const isFreeFirst = (costs: number[]) => costs.every((cost, i) => cost > 0 || costs.slice(0, i).every((c) => c === 0));

/**
 * Each store owns four consecutive item ids from 101 on. Store 3 gives 100 + 4 * 2 + 1 to 4, which
 * is 109 to 112.
 */
const goodsOf = (store: number) => QUALITIES.map((good) => 100 + 4 * (store - 1) + good);
/** Returns the value that `building_item_id` must have in the item's `TItem` row. */
function sourcesOf(item: number): number[] {
	// Zero-based position among the 32 goods, four for each of eight stores. Item 110 gives 9, so
	// it is the second of the goods of store 3, and its variants are 321 to 324.
	const good = item - 101;
	if (good >= 0 && good < 32) {
		return QUALITIES.map((quality) => (Math.floor(good / 4) + 1) * 100 + ((good % 4) + 1) * 10 + quality);
	}
	// Spoils start at item 1001, and each kind covers four consecutive monster ids. Item 1003
	// gives 2, so its monsters are 9 to 12. Ids outside both ranges get an empty list, which the
	// row must then hold too.
	const spoils = item - 1001;
	return spoils >= 0 && spoils < 16 ? QUALITIES.map((quality) => spoils * 4 + quality) : [];
}
/** Returns the building, the quality and the staff seat that belong to a worker's id. */
function partsOfWorkerId(worker: number): [building: number, quality: number, seat: number] {
	// Every building has a block of 16 worker ids. Blocks 1 to 8 are the stores, and later blocks
	// are moved up by 3 because the caves begin at building 12. Worker 130 falls into block 9,
	// which becomes building 12.
	const building = Math.floor((worker - 1) / 16) + 1;
	// Position from 0 to 15 inside the block. The seat changes with each id and the quality after
	// every four: worker 23 has index 6, so quality 2 and seat 3 in building 2.
	const index = (worker - 1) % 16;
	return [building > 8 ? building + 3 : building, Math.floor(index / 4) + 1, (index % 4) + 1];
}
/** Returns whether a building can reach this level. A building without levels reaches every level. */
function canReach(building: number, level: number): boolean {
	// The number of entries in exp_cost is the highest level. An empty list and an unknown
	// building both pass, since neither gives a limit.
	const lastLevel = T.TBuilding.getConfig(building)?.exp_cost.length;
	return !lastLevel || level <= lastLevel;
}
/** Travel times of a carriage, in seconds. The index is the quality of the city - 1. */
const TRIP_SECONDS = [180, 300, 600, 3600, 7200];
/**
 * Returns the id of the item in the worker's first price, such as gold. Returns undefined for a free or unknown worker.
 */
const hiringItemOf = (worker: number) => T.TWorker.getConfig(worker)?.unlock_item_cost[0]?.[0];

/**
 * Some rules rely on others: wish prices read the first reward of a monster as gold, which a
 * separate rule on TMonster demands. Fragment ids are the worker id plus 4000, so fragment 4023 is
 * accepted only if the first price of worker 23 is paid in item 4023. Monster ids come in blocks
 * of 16 per cave, with the quality repeating every four: monster 18 belongs to building 13 and has
 * quality 2.
 */
export const TOWN_RULES: Rule[] = [
	rule(
		T.TBuilding,
		"output_item must hold the four goods of a store, and nothing for other buildings",
		({ id, output_item }) => same(output_item, STORES.includes(id) ? goodsOf(id) : []),
	),
	rule(
		T.TBuilding,
		"output_monster_type must hold four groups for a cave, and nothing for other buildings",
		({ id, output_monster_type }) =>
			CAVES.includes(id) ? output_monster_type.length === 4 : output_monster_type.length === 0,
	),
	rule(T.TBuilding, "free staff seats must come before paid seats", ({ worker_pos_cost }) =>
		isFreeFirst(worker_pos_cost),
	),
	rule(T.TBuilding, "free cargo slots must come before paid slots", (row) =>
		row.item_post_unlock_cost.every(isFreeFirst),
	),
	rule(T.TBuilding, "free customer seats must come before paid seats", (row) =>
		row.customer_pos_cost.every(isFreeFirst),
	),
	rule(
		T.TBuilding,
		"every staff seat must have an unlock level and the prices of its slots and customer seats",
		({ id, worker_pos_cost: { length }, worker_pos_unlock_level, item_post_unlock_cost, customer_pos_cost }) =>
			worker_pos_unlock_level.length === length &&
			(!(STORES.includes(id) || CAVES.includes(id)) || item_post_unlock_cost.length === length) &&
			(!STORES.includes(id) || customer_pos_cost.length === length),
	),
	rule(T.TBuilding, "every building skill must have an unlock level and a price", (row) =>
		[row.building_skill_unlock_level, row.building_skill_cost].every((l) => l.length === row.building_skill.length),
	),
	rule(T.TBuilding, "exp_cost must begin with 0", ({ exp_cost }) => !exp_cost[0]),
	rule(
		T.TBuilding,
		"worker_pos_unlock_level must hold levels that the building can reach",
		({ id, worker_pos_unlock_level }) => worker_pos_unlock_level.every((level) => canReach(id, level)),
	),

	rule(
		T.TBuildingItem,
		"id must be building_id * 100 + number of the goods (1 to 4) * 10 + quality",
		({ id, building_id, quality }) => QUALITIES.some((good) => id === building_id * 100 + good * 10 + quality),
	),
	rule(
		T.TItem,
		"building_item_id must hold the four qualities of the goods, or the four monsters that drop the spoils",
		({ id, building_item_id }) => same(building_item_id, sourcesOf(id)),
	),
	rule(
		T.TItem,
		"goods must have the name and the price of their lowest quality",
		({ name, price, building_item_id }) => {
			// The first entry is the variant of quality 1, because sourcesOf lists qualities in
			// ascending order. For spoils it is a monster id of at most 61, below the variant ids
			// of the stores, so no variant is found and the row passes.
			const variant = T.TBuildingItem.getConfig(building_item_id[0]);
			return !variant || (variant.name === name && variant.price === price);
		},
	),
	rule(
		T.TRandomDebris,
		"max_num must be above 0 and not below min_num",
		({ min_num, max_num }) => max_num >= 1 && min_num <= max_num,
	),
	rule(
		T.TRandomDebris,
		"item_id must hold fragments of at least three workers who can be hired with their fragments",
		({ item_id }) => new Set(item_id).size > 2 && item_id.every((id) => hiringItemOf(id - 4000) === id),
	),

	rule(
		T.TMonster,
		"id must fit building_id and quality",
		({ id, building_id, quality }) => building_id === 12 + Math.floor((id - 1) / 16) && quality === ((id - 1) % 4) + 1,
	),
	rule(T.TMonster, "reward must begin with gold", ({ reward }) => reward[0][0] === 2),
	rule(
		T.THeroTargetEvent,
		"price must be the price of the item, or the gold of the cheapest monster",
		({ event_type, event_type_args, price }) => {
			// The event type decides how event_type_args is read: as a monster group for a fight,
			// otherwise as an item id. A wish without a matching item must have price 0.
			if (event_type !== T.EnumHeroTargetType.eBattleMonster) {
				return price === (T.TItem.getConfig(event_type_args)?.price ?? 0);
			}
			// An unknown group gives an empty list. Math.min then returns Infinity, so the
			// comparison fails and the row is reported.
			const monsters = T.TMonsterType.getConfig(event_type_args)?.monster_id ?? [];
			return price === Math.min(...monsters.map((id) => T.TMonster.row(id).reward[0][1]));
		},
	),
	rule(
		T.THeroTargetEvent,
		"event_type_args must be a key of TItem or TMonsterType",
		({ id, event_type, event_type_args }) =>
			id === 0 ||
			(event_type === T.EnumHeroTargetType.eBattleMonster ? T.TMonsterType : T.TItem).getConfig(event_type_args) !==
				undefined,
	),
	rule(
		T.THeroTargetEvent,
		"unlock_level is a level of the building, not of the player, and the building must be able to reach it",
		({ id, unlock_building_id, unlock_level }) => id === 0 || canReach(unlock_building_id, unlock_level),
	),
	rule(T.THeroTargetEvent, "min_num must not be above max_num", ({ min_num, max_num }) => min_num <= max_num),
	rule(
		T.TPostCity,
		"cost_time must fit the quality",
		({ quality, cost_time }) => cost_time === TRIP_SECONDS[quality - 1],
	),
	rule(T.TPostCity, "reward must be gold, then power or diamonds, then jade tokens", ({ reward }) => {
		// Keeps just the item ids of the reward, in order. With fewer than three entries the
		// missing ids are undefined, and the comparisons below turn false.
		const [gold, more, tokens] = reward.map(([item]) => item);
		return gold === 2 && [1, 3].includes(more) && tokens >= 21 && tokens <= 24;
	}),

	rule(
		T.TWorker,
		"id must fit building_id, quality and building_pos_index",
		({ id, building_id, quality, building_pos_index }) =>
			same(partsOfWorkerId(id), [building_id, quality, building_pos_index]),
	),
	rule(
		T.TWorker,
		"unlock_building_level must be a level that the building can reach",
		({ building_id, unlock_building_level }) => canReach(building_id, unlock_building_level),
	),
	rule(
		T.TWorker,
		"item_id must be 3000 + id, and debris_item_id must be 4000 + id",
		({ id, item_id, debris_item_id }) => item_id === 3000 + id && debris_item_id === 4000 + id,
	),
	rule(
		T.TItem,
		"every lucky bag must be the price of a worker",
		({ id }) => id < 5000 || T.TWorker.Select((worker) => hiringItemOf(worker.id) === id).length > 0,
	),
	rule(
		T.TWorker,
		"the first skill must produce the goods or the monster of the worker",
		({ id, worker_skill_id: [first] }) => {
			// A store worker's first skill has the same number as the goods variant it produces,
			// with the seat as the number of the goods: worker 23 needs skill 232. A cave worker's
			// skill id is free, but the monster in args1 must name this worker in its worker_id.
			const [building, quality, seat] = partsOfWorkerId(id);
			const skill = T.TWorkerSkill.getConfig(first);
			return STORES.includes(building)
				? first === building * 100 + seat * 10 + quality && skill?.type === T.EnumWorkerSkillType.eItem
				: skill?.type === T.EnumWorkerSkillType.eMonster && T.TMonster.getConfig(skill.args1)?.worker_id === id;
		},
	),
	rule(
		T.TWorker,
		"worker_skill_id must hold 1 skill for quality 1, 2 skills for quality 2, and 3 skills from quality 3",
		({ quality, worker_skill_id }) => worker_skill_id.length === Math.min(quality, 3),
	),
	rule(T.TWorkerSkill, "args2 must be the number of a column in TWorkerSkillLevel", ({ args2 }) =>
		T.TWorkerSkillLevel.rows().every((level) => level[`price_coe_${args2}`] !== undefined),
	),
	rule(
		T.TWorkerSkill,
		"args1 must be equal to id, and one of the qualities of the goods item_id",
		({ id, type, args1, item_id }) =>
			type !== T.EnumWorkerSkillType.eItem ||
			(id === args1 && T.TItem.getConfig(item_id)?.building_item_id.includes(args1) === true),
	),
];
