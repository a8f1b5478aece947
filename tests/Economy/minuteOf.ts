import { ARENA, MARKET } from "@tests/ids";
import {
	EnumHeroTargetType,
	TConfig,
	THeroNeed,
	THeroTargetEvent,
	type THeroTargetEventRow,
	TItem,
	TMonster,
	TMonsterType,
	TPlayerLevelConfig,
} from "@/Datas/TableConfig";
import { buildingOf, type PaperTown } from "./PaperTown";
import { catchOf, productOf } from "./products";
import { secondsPerLeg } from "./secondsPerLeg";

/** What happens in a town in one minute, on average. */
export interface Minute {
	/** Units by good. */
	sold: Map<number, number>;
	/** What the caves give. */
	caught: { monster: number; count: number }[];
	/** Fights won, by monster. */
	kills: Map<number, number>;
	/** Units of spoils that heroes sell. */
	spoils: number;
	storeGold: number;
	/** For fights and for what they leave behind. */
	fightGold: number;
	fame: number;
	/** How many minutes a hero stays. */
	stay: number;
}

/** Taking one unit over, making room for the next customer, and a fight, in seconds. */
const HANDING_OVER = 1.2;
const NEXT_CUSTOMER = 1.8;
const FIGHT = 10;

/** More wishes that come of what a hero has bought, by wish. */
type Extras = Map<number, number>;

export function minuteOf(town: PaperTown, heroes: number): Minute {
	const nothing = { spoils: 0, storeGold: 0, fightGold: 0, fame: 0, stay: 0 };
	const minute: Minute = { sold: new Map(), caught: catchOf(town), kills: new Map(), ...nothing };
	const extras: Extras = new Map();

	const goods = wishesOf(town, EnumHeroTargetType.eBuyItem);
	const visits = Math.min(goodsWishedBy(town), goods.length);
	for (const wish of goods) sell(town, wish, (heroes * visits) / goods.length, minute, extras);
	const firstExtras = new Map(extras);
	for (const wish of goods) sell(town, wish, firstExtras.get(wish.id) ?? 0, minute);

	const fights = wishesOf(town, EnumHeroTargetType.eBattleMonster);
	for (const wish of fights) fight(town, wish, heroes / fights.length + (extras.get(wish.id) ?? 0), minute);

	const stops = visits + Math.sign(fights.length);
	const units = [...minute.sold.values()].reduce((a, b) => a + b, 0) / Math.max(heroes, 0.1);
	const walking = secondsPerLeg(Object.keys(town.houses).map(Number)) * (stops + 1);
	minute.stay = (walking + units * (3 + HANDING_OVER) + visits * NEXT_CUSTOMER + Math.sign(fights.length) * FIGHT) / 60;
	return minute;
}

function wishesOf({ houses, level }: PaperTown, kind: EnumHeroTargetType): THeroTargetEventRow[] {
	return THeroTargetEvent.Select(({ event_type, unlock_building_id: id, unlock_level }) => {
		if (event_type !== kind) return false;
		if (id === ARENA) return level >= buildingOf(id).unlock_level;
		return id in houses && (buildingOf(id).exp_cost.length === 0 || houses[id].level >= unlock_level);
	});
}

function goodsWishedBy({ level }: PaperTown): number {
	const weights = THeroNeed.getConfig(level)?.item_type_num_weight ?? [];
	return weights.reduce((sum, weight, count) => sum + weight * count, 0) / weights.reduce((a, b) => a + b, 0);
}

function sell(town: PaperTown, wish: THeroTargetEventRow, customers: number, minute: Minute, extras?: Extras): void {
	// Each seat has its own good.
	const seat = town.houses[wish.building_id].seats.at((wish.event_type_args - 101) % 4);
	const product = seat && productOf(town, wish.building_id, seat.worker);
	if (!product || customers === 0) return;

	const most = TConfig.getConfig(26)?.args as number[];
	const units = (wish.min_num + Math.min(wish.max_num, most[Math.min(town.level, most.length) - 1])) / 2;
	const perMinute = 60 / (units * (product.buySeconds + HANDING_OVER) + NEXT_CUSTOMER);
	const served = customers * (1 - turnedAway(customers / perMinute, seat.customers));
	// The player fills the shelves about once a minute.
	const sold = Math.min(served * units, product.batch * Math.min(seat.cargo, 60 / product.batchSeconds));
	minute.sold.set(product.good, (minute.sold.get(product.good) ?? 0) + sold);
	minute.storeGold += sold * product.price;
	extras?.set(product.wish, (extras.get(product.wish) ?? 0) + (served * product.wishRate) / 100);
}

/** The share of customers who find all seats taken while one customer is served at a time. */
function turnedAway(load: number, seats: number): number {
	if (Math.abs(load - 1) < 1e-6) return 1 / (seats + 1);
	return ((1 - load) * load ** seats) / (1 - load ** (seats + 1));
}

function fight(town: PaperTown, wish: THeroTargetEventRow, heroes: number, minute: Minute): void {
	const wanted = TMonsterType.getConfig(wish.event_type_args)?.monster_id ?? [];
	const level = TPlayerLevelConfig.getConfig(town.level);
	let left = heroes;
	for (const { monster, count } of minute.caught) {
		const row = TMonster.getConfig(monster);
		if (!row || !level || !wanted.includes(monster)) continue;
		const before = minute.kills.get(monster) ?? 0;
		const kills = Math.min(left, count - before);
		left -= kills;
		minute.kills.set(monster, before + kills);

		const factor = level[`quality_coe_${row.quality as 1 | 2 | 3 | 4}`] * (town.skillLevels[row.worker_id] ?? 1);
		const [[, gold], [, fame]] = row.reward;
		minute.fightGold += kills * gold * factor;
		minute.fame += kills * fame * factor;
		if (!(MARKET in town.houses)) continue;
		const spoils = (kills * row.event_rate_2) / 100;
		minute.spoils += spoils;
		minute.fightGold += spoils * (TItem.getConfig(1000 + Math.ceil(monster / 4))?.price ?? 0);
	}
}
