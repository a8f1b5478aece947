import type { Tables } from "@/Datas/TableBase";
import {
	isCave,
	isStore,
	type TBuildingRow,
	type THeroRow,
	type THeroTargetEventRow,
	type TMonsterRow,
	type TWorkerRow,
} from "@/Datas/TableConfig";
import { heroWith } from "./heroWith";
import type { SavePart } from "./Town";

const HEROES = 20;
/**
 * Number of staff seats in each store and cave. Each staff seat of a store has `GOODS` cargo slots and `CUSTOMERS`
 * customer seats.
 */
const [STAFF, GOODS, CUSTOMERS] = [3, 2, 3];
/** Spoils in the market: the item id and the number of units for each cell. Cells with 0 are empty. */
const SPOILS = [
	[1001, 5],
	[1001, 5],
	[1001, 2],
	[1002, 5],
	[1005, 5],
	[1005, 3],
	[1003, 4],
	[1009, 5],
	[1010, 1],
	[0, 0],
	[0, 0],
];
/** Number of cages for each worker of a cave. The first cage holds monsters that wait for the arena. */
const CAGES = 3;
/**
 * Number of places in the arena. `first` is the number on player level 0. Each further level adds one place, up to
 * `last` places.
 */
const ARENA = { first: 7, last: 28 };

/**
 * Returns the save data of a busy town. All buildings that the player's level allows are open. `caught` is the number
 * of monsters that wait in the first cage of each worker.
 */
export function busySave(level = 12, caught = 3): SavePart {
	const open = rows<TBuildingRow>("J_jianzhubiao", "TBuilding").filter(({ unlock_level }) => unlock_level <= level);
	const stores = open.filter(isStore);
	const beginners = rows<TWorkerRow>("Z_zhiyuanpeiyangbiao", "TWorker").filter(({ quality }) => quality === 1);
	const staffOf = ({ id }: TBuildingRow) => beginners.filter(({ building_id }) => building_id === id).slice(0, STAFF);
	const staffs = stores.map(staffOf);
	const caves = open.filter(isCave);
	const catchers = caves.map(staffOf);
	const arena = Math.min(ARENA.first + level, ARENA.last);

	return {
		global: { playerLevel: level, itemDict: { 1: 500, 2: 100_000, 3: 20 } },
		build: { builds: byId(open, () => ({ unlocks: true })) },
		buildStore: { stores: byId(stores, (_, index) => storeWith(staffs[index])) },
		buildCave: { caves: byId(caves, (_, index) => caveWith(catchers[index], caught)) },
		monster: { monsterDic: knownMonstersOf(catchers.flat(), arena, caught), monsterLimitCount: arena },
		// These skills allow all automatic orders that `isAutos` contains.
		buildSkill: byId([...stores, ...caves], ({ building_skill }) => building_skill.slice(0, 6)),
		workersInfo: { workers: byId([...staffs, ...catchers].flat(), ({ building_id }) => workerIn(building_id)) },
		market: { gridList: SPOILS.map(([spoilsTid, spoilsCount]) => ({ spoilsTid, spoilsCount })) },
		taskBox: { boxId: [3, 4, 2], timeStamps: [1], lockSeatCount: 2 },
		hero: { heroDic: byId(heroesFor(staffs.flat(), level), (hero) => hero) },
	};
}

function storeWith(staff: TWorkerRow[]) {
	const slots = <Value>(count: number, value: Value) => staff.map(() => Array<Value>(count).fill(value));
	return {
		level: 6,
		staffs: staff.map(({ id }) => id),
		cargoCounts: slots(GOODS, 5),
		cargoTimeStamps: slots(GOODS, null),
		isAutos: slots(GOODS, true),
		heros: slots(CUSTOMERS, null),
		heroTargetIds: slots(CUSTOMERS, null),
		heroTargetCounts: slots(CUSTOMERS, null),
		heroUuids: slots(CUSTOMERS, null),
	};
}

function caveWith(staff: TWorkerRow[], caught: number) {
	const cages = <Value>(first: Value, others: Value) => [first, ...Array<Value>(CAGES - 1).fill(others)];
	return {
		level: 6,
		staffs: staff.map(({ id }) => id),
		monsterCounts: staff.map(() => cages<number | null>(caught, null)),
		monsterTimeStamps: staff.map(() => cages(null, null)),
		monsterIds: staff.map(({ id }) => cages<number | null>(monsterOf(id), null)),
		isAutos: staff.map(() => cages(true, false)),
	};
}

/**
 * Returns the monsters for the save data. `onField` is the number of monsters in the arena. `freeCount` is the number
 * of waiting monsters of each kind.
 */
function knownMonstersOf(staff: TWorkerRow[], onField: number, freeCount: number) {
	const monsters = staff.map(({ id }, index) => {
		const fieldCount = Math.ceil((onField - index) / staff.length);
		return { id: monsterOf(id), tid: monsterOf(id), fieldCount, freeCount };
	});
	return byId(monsters, ({ id: _, ...counts }) => counts);
}

function monsterOf(workerId: number): number {
	const monsters = rows<TMonsterRow>("G_guaiwubiao", "TMonster");
	return (monsters.find(({ worker_id }) => worker_id === workerId) as TMonsterRow).id;
}

function workerIn(storeId: number) {
	return { storeId, hasReward: false, lv: 1, exp: 0, skillLvs: [[1, 0]] as [number, number][] };
}

/** Returns heroes who have just arrived. They want goods that the given workers make. */
function heroesFor(staff: TWorkerRow[], lv: number) {
	const kinds = rows<THeroRow>("Y_yingxiongbiao", "THero");
	const events = rows<THeroTargetEventRow>("S_shijianbiao", "THeroTargetEvent");
	const goods = events.filter(({ worker_id_arr }) => staff.some(({ id }) => worker_id_arr.includes(id)));
	return Array.from({ length: HEROES }, (_, hero) => {
		const wishes = [0, 7, 11].map((step) => goods[(hero + step) % goods.length]);
		const uid = hero + 1;
		return {
			id: uid,
			...heroWith(
				wishes.map(({ id: tid }) => ({ tid, needCount: 2 })),
				{ uid, tid: kinds[hero % kinds.length].id, lv, curTargetBuildingTid: wishes[0].building_id },
			),
		};
	});
}

const files = import.meta.glob<Tables>(
	"/assets/jsons/{G_guaiwubiao,J_jianzhubiao,S_shijianbiao,Y_yingxiongbiao,Z_zhiyuanpeiyangbiao}.json",
	{ eager: true, import: "default" },
);

function rows<Row>(file: string, table: string): Row[] {
	return Object.values(files[`/assets/jsons/${file}.json`][table]) as Row[];
}

function byId<Row extends { id: number }, Value>(list: Row[], recordOf: (row: Row, index: number) => Value) {
	return Object.fromEntries(list.map((row, index) => [row.id, recordOf(row, index)]));
}
