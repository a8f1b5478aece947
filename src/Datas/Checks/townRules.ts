import * as T from "../TableConfig";
import { type Rule, rule } from "./Rule";

const QUALITIES = [1, 2, 3, 4];
const same = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);
/**
 * Returns whether the free slots come before all paid slots. New players get their free slots from the front of the
 * list.
 */
const freeFirst = (costs: number[]) => costs.every((cost, i) => cost > 0 || costs.slice(0, i).every((c) => c === 0));

const isStore = (id: number) => id >= 1 && id <= 8;
const isCave = (id: number) => id >= 12 && id <= 15;
const goodsOf = (store: number) => QUALITIES.map((good) => 100 + 4 * (store - 1) + good);
/**
 * Returns the four qualities of the goods (keys of `TBuildingItem`) or the four monsters that drop the spoils (keys of
 * `TMonster`). Returns an empty list for other items.
 */
function sourcesOf(item: number): number[] {
	const good = item - 101;
	if (good >= 0 && good < 32) {
		return QUALITIES.map((quality) => (Math.floor(good / 4) + 1) * 100 + ((good % 4) + 1) * 10 + quality);
	}
	const spoils = item - 1001;
	return spoils >= 0 && spoils < 16 ? QUALITIES.map((quality) => spoils * 4 + quality) : [];
}
/** Returns the building, the quality and the staff seat that belong to a worker's id. */
function placeOf(worker: number): [building: number, quality: number, seat: number] {
	const building = Math.floor((worker - 1) / 16) + 1;
	const place = (worker - 1) % 16;
	return [building > 8 ? building + 3 : building, Math.floor(place / 4) + 1, (place % 4) + 1];
}
/** Travel times of a carriage, in seconds. The index is the quality of the city - 1. */
const TRIPS = [180, 300, 600, 3600, 7200];
/** Returns the item that the player pays to hire the worker. Returns undefined if the worker costs nothing. */
const priceOf = (worker: number) => T.TWorker.getConfig(worker)?.unlock_item_cost[0]?.[0];

export const TOWN_RULES: Rule[] = [
	rule(T.TBuilding, "stores and only stores have goods", ({ id, output_item }) =>
		same(output_item, isStore(id) ? goodsOf(id) : []),
	),
	rule(T.TBuilding, "caves and only caves breed monsters", ({ id, output_monster_type }) =>
		isCave(id) ? output_monster_type.length === 4 : output_monster_type.length === 0,
	),
	rule(T.TBuilding, "free staff seats come first", ({ worker_pos_cost }) => freeFirst(worker_pos_cost)),
	rule(T.TBuilding, "free goods seats come first", (row) => row.item_post_unlock_cost.every(freeFirst)),
	rule(T.TBuilding, "free customer seats come first", (row) => row.customer_pos_cost.every(freeFirst)),
	rule(
		T.TBuilding,
		"every staff seat has its seats",
		({ id, worker_pos_cost: { length }, worker_pos_unlock_level, item_post_unlock_cost, customer_pos_cost }) =>
			worker_pos_unlock_level.length === length &&
			(!(isStore(id) || isCave(id)) || item_post_unlock_cost.length === length) &&
			(!isStore(id) || customer_pos_cost.length === length),
	),
	rule(T.TBuilding, "every skill has a level and a price", (row) =>
		[row.building_skill_unlock_level, row.building_skill_cost].every((l) => l.length === row.building_skill.length),
	),
	rule(T.TBuilding, "experience begins with 0", ({ exp_cost }) => !exp_cost[0]),

	rule(T.TBuildingItem, "id is the building, one of its four goods, and the quality", ({ id, building_id, quality }) =>
		QUALITIES.some((good) => id === building_id * 100 + good * 10 + quality),
	),
	rule(T.TItem, "building_item_id are the good's variants or who drops the spoils", ({ id, building_item_id }) =>
		same(building_item_id, sourcesOf(id)),
	),
	rule(T.TItem, "a good has the name and the price of its simplest variant", ({ name, price, building_item_id }) => {
		const variant = T.TBuildingItem.getConfig(building_item_id[0]);
		return !variant || (variant.name === name && variant.price === price);
	}),
	rule(T.TRandomDebris, "a portion holds something", ({ min_num, max_num }) => max_num >= 1 && min_num <= max_num),
	rule(
		T.TRandomDebris,
		"holds fragments of several workers, who can be hired for them",
		({ item_id }) => new Set(item_id).size > 2 && item_id.every((id) => priceOf(id - 4000) === id),
	),

	rule(
		T.TMonster,
		"id is cave, kind and quality",
		({ id, building_id, quality }) => building_id === 12 + Math.floor((id - 1) / 16) && quality === ((id - 1) % 4) + 1,
	),
	rule(T.TMonster, "gold comes before fame", ({ reward }) => reward[0][0] === 2),
	rule(
		T.THeroTargetEvent,
		"is worth as much as its item, or the least of its monsters",
		({ event_type, event_type_args, price }) => {
			if (event_type !== T.EnumHeroTargetType.eBattleMonster) {
				return price === (T.TItem.getConfig(event_type_args)?.price ?? 0);
			}
			const monsters = T.TMonsterType.getConfig(event_type_args)?.monster_id ?? [];
			return price === Math.min(...monsters.map((id) => T.TMonster.row(id).reward[0][1]));
		},
	),
	rule(
		T.THeroTargetEvent,
		"event_type_args exists",
		({ id, event_type, event_type_args }) =>
			id === 0 ||
			(event_type === T.EnumHeroTargetType.eBattleMonster ? T.TMonsterType : T.TItem).getConfig(event_type_args) !==
				undefined,
	),
	rule(T.THeroTargetEvent, "counts are in order", ({ min_num, max_num }) => min_num <= max_num),
	rule(T.TPostCity, "is as far away as its quality says", ({ quality, cost_time }) => cost_time === TRIPS[quality - 1]),
	rule(T.TPostCity, "pays gold, calls or diamonds, and tokens for lessons", ({ reward }) => {
		const [gold, more, tokens] = reward.map(([item]) => item);
		return gold === 2 && [1, 3].includes(more) && tokens >= 21 && tokens <= 24;
	}),

	rule(
		T.TWorker,
		"id is the building, the quality, and one of its four seats",
		({ id, building_id, quality, building_pos_index }) => same(placeOf(id), [building_id, quality, building_pos_index]),
	),
	rule(
		T.TWorker,
		"card and fragment are 3000 and 4000 + id",
		({ id, item_id, debris_item_id }) => item_id === 3000 + id && debris_item_id === 4000 + id,
	),
	rule(
		T.TItem,
		"a lucky bag hires somebody",
		({ id }) => id < 5000 || T.TWorker.Select((worker) => priceOf(worker.id) === id).length > 0,
	),
	rule(T.TWorker, "the first skill produces the seat's good or monster", ({ id, worker_skill_id: [first] }) => {
		const [building, quality, seat] = placeOf(id);
		const skill = T.TWorkerSkill.getConfig(first);
		return isStore(building)
			? first === building * 100 + seat * 10 + quality && skill?.type === T.EnumWorkerSkillType.eItem
			: skill?.type === T.EnumWorkerSkillType.eMonster && T.TMonster.getConfig(skill.args1)?.worker_id === id;
	}),
	rule(
		T.TWorker,
		"has one skill, two, and from quality 3 on three",
		({ quality, worker_skill_id }) => worker_skill_id.length === Math.min(quality, 3),
	),
	rule(T.TWorkerSkill, "stands in a column of TWorkerSkillLevel", ({ args2 }) =>
		T.TWorkerSkillLevel.Select(() => true).every((level) => level[`price_coe_${args2}`] !== undefined),
	),
	rule(
		T.TWorkerSkill,
		"produces what its id and its goods say",
		({ id, type, args1, item_id }) =>
			type !== T.EnumWorkerSkillType.eItem ||
			(id === args1 && T.TItem.getConfig(item_id)?.building_item_id.includes(args1) === true),
	),
];
