/*
 * Checks the prices in the building table by calculation, without playing.
 */
import { beforeAll, expect, test } from "vitest";
import { TableTool, TBuilding } from "@/Datas/TableConfig";
import { tablesFromDisk } from "@/Datas/tablesFromDisk";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { doubleJumps } from "./Economy/doubleJumps";
import { spendable } from "./Economy/spendable";

beforeAll(async () => {
	new HeadlessRun();
	await TableTool.InitTable(tablesFromDisk);
});

test("on each level, a building offers enough purchases to reach its next level", () => {
	const stuck = TBuilding.Select(({ building_skill }) => building_skill.length > 0).flatMap((row) => {
		let needed = 0;
		return row.exp_cost.flatMap((cost, level) => {
			// `needed` is the sum of all costs so far. With costs of 100 and 200, the second level
			// needs 300, so at least 333.4 must be spendable there: the purchases need a reserve
			// of a tenth.
			needed += cost;
			return needed > 0.9 * spendable(row, level) ? [`${row.name} ${level}`] : [];
		});
	});
	expect(stuck).toEqual([]);
});

test("no purchase raises a store by two levels, because a task would count them as one", () => {
	const stores = TBuilding.Select(({ customer_pos_cost }) => customer_pos_cost.length > 0);
	expect(stores.filter((row) => doubleJumps(row).length > 0).map(({ name }) => name)).toEqual([]);
});
