import { beforeAll, describe, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { TableTool } from "../TableConfig";
import { tablesFromDisk } from "../tablesFromDisk";
import { faultsOf } from "./faultsOf";
import { TABLES_OF_FILES } from "./tablesOfFiles";
import { typeFaults } from "./typeFaults";

beforeAll(async () => {
	new HeadlessRun();
	await TableTool.InitTable(tablesFromDisk);
});

describe("the data files", () => {
	test("hold rows of the right fields and kinds", async () => {
		expect(await typeFaults()).toEqual([]);
	});

	test.each(Object.entries(TABLES_OF_FILES))("%s keeps the rules", (_, tables) => {
		expect(tables.flatMap(faultsOf)).toEqual([]);
	});
});
