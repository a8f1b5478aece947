/*
 * Checks the game's data as it lies on disk: first the shape of the rows, then the rules for their
 * content. The tables are loaded once and shared by the tests.
 */
import { beforeAll, describe, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { TableTool } from "../TableConfig";
import { tablesFromDisk } from "../tablesFromDisk";
import { tableFaults } from "./tableFaults";
import { TABLES_OF_FILES } from "./tablesOfFiles";
import { typeFaults } from "./typeFaults";

beforeAll(async () => {
	new HeadlessRun();
	await TableTool.InitTable(tablesFromDisk);
});

describe("the data files", () => {
	test("the rows have the fields and types of their interfaces", async () => {
		expect(await typeFaults()).toEqual([]);
	});

	// One test per data file, which lists the faults of all its tables together.
	test.each(Object.entries(TABLES_OF_FILES))("%s: the tables follow all rules", (_, tables) => {
		expect(tables.flatMap(tableFaults)).toEqual([]);
	});
});
