/*
 * Compares the picture paths found in the table data with the paths of the gathered art, and lists
 * those without a picture under the name of their table.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { gatherArt, picturesOf } from "../../../tools/Assets/Pictures/gatherArt";
import { TableTool } from "../TableConfig";
import { tablesFromDisk } from "../tablesFromDisk";

test("every picture that a table names is drawn", async () => {
	new HeadlessRun();
	await TableTool.InitTable(tablesFromDisk);
	const drawn = new Set(picturesOf(gatherArt()).map(({ path }) => path));

	const missing = [...TableTool.tableInfo].flatMap(([name, table]) => {
		// Searching the JSON text finds paths in any column, however deeply nested.
		const named = JSON.stringify(table.GetTables()).match(/Images\/[\w/]+/g) ?? [];
		return [...new Set(named)].filter((path) => !drawn.has(path)).map((path) => `${name}: ${path}`);
	});
	expect(missing).toEqual([]);
});
