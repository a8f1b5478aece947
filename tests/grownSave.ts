/*
 * Builds one large save-data object directly from the data files, so that its ids match the
 * tables. `rows` reads a table, and `byId` turns its rows into records keyed by id. For stores and
 * caves, `fill` copies the nested shape of a cost column, so that each slot gets a value. The
 * heroes are generated by `heroes`, which takes just the ids of kinds and wishes from tables.
 */
import { readFileSync } from "node:fs";
import { isCave, isStore, type TBuildingRow, type TWorkerRow } from "@/Datas/TableConfig";
import { pathOfDataFile } from "@/Datas/tablesFromDisk";
import type { SavePart } from "./Town";

const LEVEL = 100;
const HEROES = 50;
/** Number of wishes of each hero. Fulfilled wishes stay in the hero's list. */
const WISHES = 60;

/**
 * Returns very large save data: all buildings, workers and seats, and a town full of heroes with many fulfilled wishes.
 */
export function grownSave(): SavePart {
	const buildings = rows<TBuildingRow>("J_jianzhubiao", "TBuilding");
	const workers = rows<TWorkerRow>("Z_zhiyuanpeiyangbiao", "TWorker");
	// Ids 1, 5, 9 and so on are employed. Both `staffs` and the workers' `storeId` are derived
	// from this list, so the two sides of an employment agree.
	const employed = workers.filter(({ id }) => id % 4 === 1);
	const staffs = ({ id }: TBuildingRow) => idsOf(employed.filter(({ building_id }) => building_id === id));
	// One value for each entry of the cost column: with the value 12, the shape [[0, 5], [9]]
	// becomes [[12, 12], [12]].
	const goods = <Value>(row: TBuildingRow, value: Value) => fill(row.item_post_unlock_cost, value);
	const seats = (row: TBuildingRow) => fill(row.customer_pos_cost, null);

	const stores = buildings.filter(isStore);
	const caves = buildings.filter(isCave);
	const monsters = rows("G_guaiwubiao", "TMonster");
	return {
		global: { playerLevel: LEVEL, itemDict: byId(rows("D_daojubiao", "TItem"), ({ id }) => id * 1000) },
		hero: { heroDic: byId(heroes(), (hero) => hero) },
		monster: {
			monsterDic: byId(monsters, ({ id }) => ({ tid: id, fieldCount: 0, freeCount: 9 })),
			monsterLimitCount: 28,
		},
		build: { builds: byId(buildings, () => ({ unlocks: true })) },
		buildStore: {
			stores: byId(stores, (row) => ({
				staffs: staffs(row),
				heros: seats(row),
				heroTargetIds: seats(row),
				heroTargetCounts: seats(row),
				heroUuids: seats(row),
				cargoCounts: goods(row, 12),
				cargoTimeStamps: goods(row, null),
				isAutos: goods(row, true),
				level: 20,
				profit: 123456.5,
			})),
		},
		buildCave: {
			caves: byId(caves, (row) => ({
				staffs: staffs(row),
				monsterCounts: goods(row, null),
				monsterTimeStamps: goods(row, null),
				monsterIds: goods(row, null),
				isAutos: goods(row, false),
				level: 20,
			})),
		},
		workersInfo: {
			workers: byId(workers, (worker) => ({
				hasReward: false,
				storeId: employed.includes(worker) ? worker.building_id : 0,
				lv: 60,
				exp: 12345,
				skillLvs: worker.worker_skill_id.map(() => [100, 0]),
			})),
		},
		market: { gridList: Array.from({ length: 50 }, (_, i) => ({ spoilsTid: 1001 + (i % 16), spoilsCount: 99 })) },
	};
}

/**
 * The records carry `id` besides `uid`, because `byId` takes its keys from `id`.
 */
function heroes() {
	const kinds = idsOf(rows("Y_yingxiongbiao", "THero"));
	const events = idsOf(rows("S_shijianbiao", "THeroTargetEvent")).slice(1);
	// Wish uids are unique across the heroes: hero 0 has 1 to 60, and hero 1 has 61 to 120. Adding
	// both indexes shifts the events, so the list of each hero starts one event later than that of
	// the hero before.
	return Array.from({ length: HEROES }, (_, hero) => ({
		id: 20_000 + hero,
		uid: 20_000 + hero,
		tid: kinds[hero % kinds.length],
		lv: LEVEL,
		lastTargetBuildingTid: 16,
		curTargetBuildingTid: 0,
		curBuildTid: 0,
		needTargetList: Array.from({ length: WISHES }, (_, wish) => ({
			uid: hero * WISHES + wish + 1,
			tid: events[(hero + wish) % events.length],
			needCount: 3,
			hasCount: 3,
			finishOrder: wish + 1,
			isAdditional: 1,
		})),
		curTargetIndex: -1,
	}));
}

interface Row {
	id: number;
}

/**
 * Returns the rows of a table. Reads the data file itself, so that the game's tables do not have to be loaded first.
 */
function rows<T extends Row = Row>(file: string, table: string): T[] {
	// A table name that is not in the file makes `Object.values` throw. The row type is not
	// checked against the data.
	return Object.values(JSON.parse(readFileSync(pathOfDataFile(file), "utf8"))[table]);
}

function idsOf(list: Row[]): number[] {
	return list.map(({ id }) => id);
}

/**
 * If two rows share an id, the later row wins.
 */
function byId<T extends Row, Value>(list: T[], recordOf: (row: T) => Value): Record<number, Value> {
	return Object.fromEntries(list.map((row) => [row.id, recordOf(row)]));
}

function fill<Value>(slots: unknown[][], value: Value): Value[][] {
	return slots.map((row) => row.map(() => value));
}
