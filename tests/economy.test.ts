import { beforeAll, describe, expect, test } from "vitest";
import { TableTool, TBuilding } from "@/Datas/TableConfig";
import { tablesFromDisk } from "@/Datas/tablesFromDisk";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { chapterTable, longestWait } from "./Economy/chapterTable";
import { doubleJumps } from "./Economy/doubleJumps";
import { type Chapter, PaperGame } from "./Economy/PaperGame";
import { spendable } from "./Economy/spendable";

const LEVELS = 20;
let chapters: Chapter[];

beforeAll(async () => {
	new HeadlessRun();
	await TableTool.InitTable(tablesFromDisk);
	chapters = new PaperGame().play(LEVELS);
	console.log(chapterTable(chapters));
});

describe("the first twenty levels on paper", () => {
	test("can all be finished", () => {
		expect(chapters).toHaveLength(LEVELS);
	});

	test("keep the player busy, and never waiting, before level 10", () => {
		const early = chapters.filter(({ level }) => level < 10);
		expect(early.filter(({ minutes }) => minutes < 3 || minutes > 25)).toEqual([]);
		expect(early.map(longestWait).filter(({ wait }) => wait > 20)).toEqual([]);
	});

	test("live on the stores, not on the sponsor", () => {
		const poor = chapters.filter(({ level, earned }) => level > 2 && earned.stores < earned.sponsor);
		expect(poor).toEqual([]);
	});
});

test("a building's levels cost less than what can be bought in it by then", () => {
	const stuck = TBuilding.Select(({ building_skill }) => building_skill.length > 0).flatMap((row) => {
		let needed = 0;
		return row.exp_cost.flatMap((cost, level) => {
			needed += cost;
			return needed > 0.9 * spendable(row, level) ? [`${row.name} ${level}`] : [];
		});
	});
	expect(stuck).toEqual([]);
});

test("no purchase lifts a store by two levels, which a task would count as one", () => {
	const stores = TBuilding.Select(({ customer_pos_cost }) => customer_pos_cost.length > 0);
	expect(stores.filter((row) => doubleJumps(row).length > 0).map(({ name }) => name)).toEqual([]);
});
