/*
 * Runs the start-up load on a headless bundle and checks that an empty first-save table stops it.
 * The tables are static classes, so their rows stay until `init` replaces them.
 */
import { afterEach, expect, test } from "vitest";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { FIRST_SAVE_TABLES, JsonReader } from "./JsonReader";
import { TableTool, TBuilding, TItem } from "./TableConfig";

afterEach(() => {
	for (const table of TableTool.tableInfo.values()) table.init({});
});

/** Loads the data tables from a bundle that contains only these tables, each with one row. */
async function start(tables: string[]): Promise<void> {
	const file = Object.fromEntries(tables.map((name) => [name, { 1: { id: 1 } }]));
	const modules = { "/assets/jsons/J_jianzhubiao.json": async () => ({ default: file }) };
	new HeadlessRun({}, { art: [], code: {}, modules });
	await BFW.Create();
	await JsonReader.Init();
}

test("the tables are loaded from the bundle; the start fails if a table for the first save is empty", async () => {
	await start(FIRST_SAVE_TABLES);
	expect([TBuilding.count, TItem.count]).toEqual([1, 0]);

	// The first start left one row here, and loading replaces only tables named in the bundle.
	// Without this reset, the second start would not reject.
	TBuilding.init({});
	await expect(start(FIRST_SAVE_TABLES.filter((name) => name !== "TBuilding"))).rejects.toThrow("TBuilding");
});
