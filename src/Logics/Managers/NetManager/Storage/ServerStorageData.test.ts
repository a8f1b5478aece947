/*
 * Creates the save data of a new player from the tables on disk and checks its opening state, its
 * section names and the tables it needs. The tests share one `save` and only read it. The last
 * test replaces table data in the shared `TableTool`, and nothing here loads it again, so tests
 * that need full tables must come before it.
 */
import { beforeAll, describe, expect, test } from "vitest";
import { FIRST_SAVE_TABLES } from "@/Datas/JsonReader";
import { TableTool } from "@/Datas/TableConfig";
import { tablesFromDisk } from "@/Datas/tablesFromDisk";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { ServerStorageData } from "../NetDataStructure";

const REGISTERED = 1_798_804_800_000;
let save: ServerStorageData;

beforeAll(async () => {
	// Comes before the save data, whose constructor logs through `engine.platform`.
	new HeadlessRun();
	await TableTool.InitTable(tablesFromDisk);
	save = new ServerStorageData(REGISTERED);
});

describe("a new player", () => {
	test("has the gate and the arena, with room for five monsters", () => {
		const open = Object.values(save.build.builds).filter(({ unlocks }) => unlocks);
		// Integer keys are listed in ascending order, so the gate (0) comes before the arena (16).
		expect(open).toEqual([0, 16].map((buildTids) => ({ buildTids, unlocks: true, timeStamp: REGISTERED })));
		expect(save.build.builds[1]).toEqual({ buildTids: 1, unlocks: false, timeStamp: 0 });
		// The last free row of `TMonsterArena` is 4, and 4 + 1 = 5.
		expect(save.monster.monsterLimitCount).toBe(5);
	});

	test.each([
		{ stores: [1, 2], slots: [null, null] },
		{ stores: [3, 4, 5, 6, 7, 8], slots: [null] },
	])(
		"has one free staff seat in stores $stores, with the cargo slots and customer seats that cost nothing",
		({ stores, slots }) => {
			for (const store of stores) {
				// `toEqual` ignores classes, so a plain object can stand for the store record.
				// Cargo slots and customer seats have separate prices, but give equal counts in
				// these stores.
				expect(save.buildStore.stores[store]).toEqual({
					staffs: [null],
					heros: [slots],
					heroTargetIds: [slots],
					heroTargetCounts: [slots],
					heroUuids: [slots],
					cargoCounts: [slots],
					cargoTimeStamps: [slots],
					isAutos: [slots],
					level: 1,
					exp: 0,
					profit: 0,
				});
			}
		},
	);

	test("has cages in the four caves, with automatic orders switched off", () => {
		// Object keys are strings, hence "12" and not 12.
		const cages = Object.entries(save.buildCave.caves).map(([cave, { staffs, isAutos }]) => [cave, staffs, isAutos]);
		expect(cages).toEqual([
			["12", [null], [[false, false, false]]],
			["13", [null], [[false, false]]],
			["14", [null], [[false]]],
			["15", [null], [[false]]],
		]);
	});

	test("has the tasks of four systems, and the lists of their rewards have the same order", () => {
		const { taskInfo } = save.task;
		expect(Object.keys(taskInfo)).toEqual(["1", "3", "4", "5"]);
		for (const tasks of Object.values(taskInfo)) {
			expect(tasks.timeStamp).toBe(REGISTERED);
			for (const list of [tasks.isCompletes, tasks.values, tasks.totals]) expect(list).toHaveLength(tasks.ids.length);
		}
		// The order counts too: a task's position is the same in both lists.
		expect(save.levelTask.ids).toEqual(taskInfo[5]?.ids);
		expect(save.achievement.ids).toEqual(taskInfo[4]?.ids);
		expect(save.achievement.level).toBe(1);
	});
});

test("the names of the saved sections have not changed", () => {
	const names = "test global task achievement taskBox dailyTask noviceTask levelTask hero monster build buildStore";
	const more =
		"buildCave workersInfo shopInfo postInfo activity firstCharge limitTimeGift sevenDayGoal market business";
	const all = `${names} ${more} buildSkill rechargCard setting guide`;
	// Extra sections are allowed, but a renamed or removed one fails.
	expect(Object.keys(save)).toEqual(expect.arrayContaining(all.split(" ")));
});

test("new save data needs only the tables that are checked before the start", () => {
	// If the constructor read a table outside `FIRST_SAVE_TABLES`, it would now throw or give a
	// different text.
	for (const [name, table] of TableTool.tableInfo) if (!FIRST_SAVE_TABLES.includes(name)) table.init({});
	expect(JSON.stringify(new ServerStorageData(REGISTERED))).toBe(JSON.stringify(save));
});
