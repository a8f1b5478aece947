/*
 * Checks how data files and text become table rows, and how rows are looked up and listed
 * afterwards. Input enters through `InitTable`, `InitJson` or `InitTxt`, and each path ends in
 * `init` of a registered table class. These classes keep their rows between tests, so all tables
 * are emptied before each test.
 */
import { afterAll, beforeEach, describe, expect, test } from "vitest";
import { JsonAsset } from "@/Engine/Assets/JsonAsset";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { TItem, TQuality, TSystem, TTaskBoxInfo } from "./TableConfig";
import { TableTool } from "./TableTool";

let run: HeadlessRun;

beforeEach(() => {
	run = new HeadlessRun();
	for (const table of TableTool.tableInfo.values()) table.init({});
});

describe("loading the data files", () => {
	test("a missing file and an unknown table are logged, and loading continues", async () => {
		const files: Record<string, object> = {
			D_daojubiao: { TUnknown: {}, TItem: { 1: { id: 1 } } },
			P_pinzhibiao: { TQuality: { 1: { id: 1, name: "绿" } } },
		};
		await TableTool.InitTable(async (file) => (files[file] ? new JsonAsset(file, files[file]) : null));

		expect([TItem.count, TQuality.count, TSystem.count]).toEqual([1, 1, 0]);
		expect([TSystem.GetTables(), TSystem.Select(() => true), TSystem.getConfig(1)]).toEqual([{}, [], undefined]);
		const missing = run.console.texts("error").filter((line) => line.startsWith("不存在配置表:"));
		// One error is logged for each file without an asset: 28 missing files plus the 2 supplied
		// above match 30 entries in `DATA_FILES`. A new entry there changes this number.
		expect(missing).toHaveLength(28);
		expect(run.console.texts("error")).toContain("不存在表的类结构:TUnknown");
	});

	test("a table in two files: the rows of the later file replace all earlier rows", () => {
		TableTool.InitJson({ TQuality: { 1: { id: 1 }, 2: { id: 2 } } });
		TableTool.InitJson({ TQuality: { 3: { id: 3 } } });
		expect(TQuality.GetTables()).toEqual({ 3: { id: 3 } });
	});
});

test("rows can be found by number or text, and are listed in the order of their keys", () => {
	const rows = JSON.parse('{"b":{"id":"b"},"999":{"id":999},"a":{"id":"a"},"2":{"id":2}}');
	TableTool.InitJson({ TTaskBoxInfo: rows });

	expect(TTaskBoxInfo.getConfig(2)).toBe(rows[2]);
	expect(TTaskBoxInfo.getConfig("2")).toBe(rows[2]);
	expect(TTaskBoxInfo.getConfig("02")).toBeUndefined();
	// Integer keys come first in ascending order. Other keys keep their insertion order, so "b"
	// stays before "a".
	expect(TTaskBoxInfo.Select(() => true).map(({ id }) => id)).toEqual([2, 999, "b", "a"]);
	expect(TTaskBoxInfo.Select()).toEqual([]);
});

test("the text format: cells are converted to the types of their columns", () => {
	const lines = [
		"a note##TQuality",
		"id:Int\tname:String\t\trate:Float\topen:Bool\tcost:Array",
		"not read",
		"0\t白\tskipped\t0.5\t2\t[[2,100]]",
		"",
		"1\t绿\tskipped\t\tabc\t",
	];
	TableTool.InitTxt(lines.join("\r\n"));
	// The column without a header is dropped, and the blank line adds no row. In the Bool column,
	// 2 becomes true and "abc" false. An empty Float cell becomes 0, an empty Array cell
	// undefined.
	expect(TQuality.GetTables()).toEqual({
		0: { id: 0, name: "白", rate: 0.5, open: true, cost: [[2, 100]] },
		1: { id: 1, name: "绿", rate: 0, open: false, cost: undefined },
	});
});

afterAll(() => run.stop());
