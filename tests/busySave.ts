import type { Tables } from "@/Datas/TableBase";
import type { TBuildingRow, THeroRow, THeroTargetEventRow, TWorkerRow } from "@/Datas/TableConfig";
import { heroWith } from "./heroWith";
import type { SavePart } from "./Town";

const HEROES = 20;
/** In each store as many places for staff are open, with so many for goods and for customers. */
const [STAFF, GOODS, CUSTOMERS] = [3, 2, 3];

/** The save of a player in the middle of the game: every store that can be open is, and the town is full of customers. */
export function busySave(level = 12): SavePart {
	const open = rows<TBuildingRow>("J_jianzhubiao", "TBuilding").filter(({ unlock_level }) => unlock_level <= level);
	const stores = open.filter(({ output_item }) => output_item.length > 0);
	const beginners = rows<TWorkerRow>("Z_zhiyuanpeiyangbiao", "TWorker").filter(({ quality }) => quality === 1);
	const staffs = stores.map(({ id }) => beginners.filter(({ building_id }) => building_id === id).slice(0, STAFF));

	return {
		global: { playerLevel: level, itemDict: { 1: 500, 2: 100_000, 3: 20 } },
		build: { builds: byId(open, () => ({ unlocks: true })) },
		buildStore: { stores: byId(stores, (_, place) => storeWith(staffs[place])) },
		buildSkill: byId(stores, ({ building_skill }) => building_skill.slice(0, 6)), // so many batches may be automatic
		workersInfo: { workers: byId(staffs.flat(), ({ building_id }) => workerIn(building_id)) },
		hero: { heroDic: byId(heroesFor(staffs.flat(), level), (hero) => hero) },
	};
}

function storeWith(staff: TWorkerRow[]) {
	const places = <Value>(count: number, value: Value) => staff.map(() => Array<Value>(count).fill(value));
	return {
		level: 6,
		staffs: staff.map(({ id }) => id),
		cargoCounts: places(GOODS, 5),
		cargoTimeStamps: places(GOODS, null),
		isAutos: places(GOODS, true),
		heros: places(CUSTOMERS, null),
		heroTargetIds: places(CUSTOMERS, null),
		heroTargetCounts: places(CUSTOMERS, null),
		heroUuids: places(CUSTOMERS, null),
	};
}

function workerIn(storeId: number) {
	return { storeId, hasReward: false, lv: 1, exp: 0, skillLvs: [[1, 0]] as [number, number][] };
}

/** Each of them has just come, and wants three things that somebody in the town makes. */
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
	"/assets/jsons/{J_jianzhubiao,S_shijianbiao,Y_yingxiongbiao,Z_zhiyuanpeiyangbiao}.json",
	{ eager: true, import: "default" },
);

function rows<Row>(file: string, table: string): Row[] {
	return Object.values(files[`/assets/jsons/${file}.json`][table]) as Row[];
}

function byId<Row extends { id: number }, Value>(list: Row[], recordOf: (row: Row, place: number) => Value) {
	return Object.fromEntries(list.map((row, place) => [row.id, recordOf(row, place)]));
}
