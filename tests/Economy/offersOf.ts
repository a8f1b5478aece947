/*
 * Lists what the player of a town could buy next, with its price, its effect and the task events
 * that it counts as. offersOf() only reads the town: the change waits in `buy`, which acts on
 * whichever town it is given, so that nextPurchase() can try an offer on a clone first. Ids, seats
 * and levels are taken when the list is made, so a list is stale once something has been bought.
 * It also holds what the player cannot afford yet, which canPay() tells apart.
 */
import { ARENA, FAME, GOLD } from "@tests/ids";
import { type Amount, EnumTaskType, TBuilding, TMonsterArena, TWorker, TWorkerSkillLevel } from "@/Datas/TableConfig";
import { add, buildingOf, countOf, grow, newSeat, openHouse, type PaperTown } from "./PaperTown";

/** Something that the player can buy next. */
export interface Offer {
	name: string;
	cost: Amount;
	buy: (town: PaperTown) => void;
	/** What it counts as in tasks, with the id that the event names. */
	events: [EnumTaskType, number][];
	/** The building that gains experience by it. */
	house?: number;
	/** How long the construction takes. */
	seconds?: number;
}

/**
 * Ids below this one are treated as stores. Extensions of the others carry no task event.
 */
const FIRST_CAVE = 12;
/** Workers can learn from this player level on. */
const LEARNING = 5;

export const canPay = (town: PaperTown, { cost: [item, count] }: Offer) => countOf(town, item) >= count;

export function offersOf(town: PaperTown): Offer[] {
	// Object keys are strings, so they become numbers again. Houses without seats get neither
	// extensions nor staff.
	const withStaff = Object.keys(town.houses)
		.map(Number)
		.filter((id) => town.houses[id].seats.length);
	return [
		...newBuildings(town),
		...withStaff.flatMap((id) => [...extensions(town, id), ...staff(town, id)]),
		...arena(town),
	];
}

function newBuildings({ houses, level }: PaperTown): Offer[] {
	// A building whose price has a count of 0 is never offered, whatever the player's level.
	return TBuilding.Select(
		({ id, unlock_level, unlock_cost }) => !(id in houses) && unlock_level <= level && unlock_cost[1] > 0,
	).map(({ id, name, unlock_cost, building_time }) => ({
		name,
		cost: unlock_cost,
		buy: (town) => openHouse(town, id),
		events: [[EnumTaskType.eUnlockBuild, id]],
		seconds: building_time,
	}));
}

/** Seats and skills of one building: what they cost is its experience. */
function extensions({ houses }: PaperTown, id: number): Offer[] {
	const row = buildingOf(id);
	const { level, seats, skills } = houses[id];
	const isStore = id < FIRST_CAVE;
	// Gives a list of one offer or none, so that the callers can spread it without checking prices
	// themselves.
	const extension = (
		name: string,
		gold: number | undefined,
		change: (town: PaperTown) => void,
		event?: EnumTaskType,
	): Offer[] => {
		// The price is undefined once a price list has been used up, which ends the offers for
		// that slot or seat.
		if (!gold) return [];
		const buy = (town: PaperTown) => {
			change(town);
			grow(town, id, gold);
		};
		return [
			{ name: `${row.name}${name}`, cost: [GOLD, gold], buy, house: id, events: event && isStore ? [[event, id]] : [] },
		];
	};

	// A seat gets no further slots while nobody works there. The number of slots is also the index
	// of the next price: with cargo 2, the first seat offers "货位1-3" at
	// item_post_unlock_cost[0][2].
	const places = seats.flatMap(({ worker, cargo, customers }, i) => {
		if (!worker) return [];
		// The seat is looked up in the town that buys, not in the one that was listed, so a trial
		// on a clone leaves the real town alone.
		const one = (part: "cargo" | "customers") => (town: PaperTown) => {
			town.houses[id].seats[i][part]++;
		};
		return [
			...extension(
				`货位${i + 1}-${cargo + 1}`,
				row.item_post_unlock_cost[i][cargo],
				one("cargo"),
				EnumTaskType.eUnlockCargoSlot,
			),
			...extension(
				`客座${i + 1}-${customers + 1}`,
				row.customer_pos_cost[i]?.[customers],
				one("customers"),
				EnumTaskType.eUnlockHeroSlot,
			),
		];
	});
	// The number of seats is the index of the next one. Past the last seat or skill the unlock
	// level is undefined, the comparison is false, and no price is read.
	const next = seats.length;
	// The new seat starts with 0 as its worker, so the next list offers somebody for it through
	// staff().
	const openSeat = (town: PaperTown) => town.houses[id].seats.push(newSeat(id, next, 0));
	const learn = (town: PaperTown) => town.houses[id].skills++;
	return [
		...places,
		...(level >= row.worker_pos_unlock_level[next]
			? extension(`职位${next + 1}`, row.worker_pos_cost[next], openSeat, EnumTaskType.eUnlockStaffSlot)
			: []),
		...(level >= row.building_skill_unlock_level[skills]
			? extension(`技能${skills + 1}`, row.building_skill_cost[skills][1], learn)
			: []),
	];
}

/** Somebody for every empty seat, and for those who work more skill, or somebody better. */
function staff(town: PaperTown, id: number): Offer[] {
	const { level, seats } = town.houses[id];
	return seats.flatMap(({ worker }, i): Offer[] => {
		if (worker) return [...lesson(town, worker), ...successor(town, id, i)];
		// The table counts the seats of a building from 1, the array from 0.
		const fitting = TWorker.Select(
			(row) => row.building_id === id && row.building_pos_index === i + 1 && row.unlock_building_level <= level,
		);
		// Somebody who is already employed comes first and costs nothing; otherwise it is the
		// first fitting row of the table. nextPurchase() never saves for a price of 0 gold, but
		// such an offer pays for itself in 0 minutes, so it comes early among the affordable ones.
		const owned = fitting.find((row) => town.workers.includes(row.id));
		const chosen = owned ?? fitting.at(0);
		if (!chosen) return [];
		const buy = (later: PaperTown) => {
			later.houses[id].seats[i] = newSeat(id, i, chosen.id);
		};
		const works: Offer["events"][0] = [EnumTaskType.eAddStaffToSlot, id];
		if (owned) return [{ name: `${chosen.name}上岗`, cost: [GOLD, 0], buy, events: [works] }];
		return [
			{
				name: `雇${chosen.name}`,
				cost: chosen.unlock_item_cost[0],
				buy,
				events: [works, [EnumTaskType.eEmployStaff, chosen.id]],
			},
		];
	});
}

function lesson(town: PaperTown, worker: number): Offer[] {
	const level = town.skillLevels[worker] ?? 1;
	const row = TWorker.getConfig(worker);
	// The row of the present level holds the price of the next one, with a column for each
	// quality. A worker of quality 3 at level 4 pays lvup_cost[2] of row 4 and reaches level 5.
	// Without such a price there is no lesson.
	const cost = TWorkerSkillLevel.getConfig(level)?.lvup_cost[(row?.quality ?? 1) - 1];
	if (town.level < LEARNING || !cost) return [];
	const buy = (later: PaperTown) => {
		later.skillLevels[worker] = level + 1;
	};
	return [{ name: `${row?.name}学到${level + 1}级`, cost, buy, events: [] }];
}

/** A better worker for a seat. What the lessons of the one before cost is paid back, and buys nearly as many. */
function successor(town: PaperTown, id: number, seat: number): Offer[] {
	const { worker } = town.houses[id].seats[seat];
	const better = TWorker.Select(
		({ building_id, building_pos_index, unlock_building_level, quality }) =>
			building_id === id &&
			building_pos_index === seat + 1 &&
			unlock_building_level <= town.houses[id].level &&
			quality > (TWorker.getConfig(worker)?.quality ?? 0),
	);
	return better.map((row) => {
		const isOwned = town.workers.includes(row.id);
		// Only the worker changes, so the seat keeps its cargo and customer slots. The new one
		// starts at the skill level of the one before.
		const buy = (later: PaperTown) => {
			later.houses[id].seats[seat].worker = row.id;
			later.skillLevels[row.id] = later.skillLevels[worker] ?? 1;
		};
		return {
			name: `请${row.name}`,
			cost: isOwned ? [GOLD, 0] : row.unlock_item_cost[0],
			buy,
			events: isOwned ? [] : [[EnumTaskType.eEmployStaff, row.id]],
		};
	});
}

function arena({ arena, level }: PaperTown): Offer[] {
	// No row for the present size means that the arena cannot grow further.
	const cost = TMonsterArena.getConfig(arena)?.cost.at(0);
	if (!cost || level < buildingOf(ARENA).unlock_level) return [];
	const buy = (town: PaperTown) => {
		town.arena++;
		// Gold spent here comes back as the same amount of fame: a price of 500 gold adds 500
		// fame. Other currencies add none.
		if (cost[0] === GOLD) add(town, [FAME, cost[1]]);
	};
	return [{ name: `斗兽场扩到${arena + 1}`, cost, buy, events: [[EnumTaskType.eColosseumExtension, ARENA]] }];
}
