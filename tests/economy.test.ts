import { beforeAll, describe, expect, test } from "vitest";
import { TableTool, TBuilding, TPlayerLevelConfig } from "@/Datas/TableConfig";
import { tablesFromDisk } from "@/Datas/tablesFromDisk";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { chapterTable, incomeOf, longestWait } from "./Economy/chapterTable";
import { doubleJumps } from "./Economy/doubleJumps";
import { type Chapter, PaperGame } from "./Economy/PaperGame";
import { spendable } from "./Economy/spendable";

/** The last level itself never ends. */
let levels: number;
let chapters: Chapter[];

beforeAll(async () => {
	new HeadlessRun();
	await TableTool.InitTable(tablesFromDisk);
	levels = TPlayerLevelConfig.count - 1;
	chapters = new PaperGame().play(levels);
	console.log(chapterTable(chapters));
});

describe("the levels on paper", () => {
	test("can all be finished", () => {
		expect(chapters).toHaveLength(levels);
	});

	test("keep the player busy, and never waiting, before level 10", () => {
		const early = chapters.filter(({ level }) => level < 10);
		expect(early.filter(({ minutes }) => minutes < 3 || minutes > 25)).toEqual([]);
		expect(early.map(longestWait).filter(({ wait }) => wait > 20)).toEqual([]);
	});

	test("live on the stores, not on the sponsor, up to level 20", () => {
		const early = chapters.filter(({ level }) => level > 2 && level <= 20);
		expect(early.filter(({ earned }) => earned.stores < earned.sponsor)).toEqual([]);
	});

	test("always have something for sale, and seldom leave only a construction to wait for", () => {
		const dull = chapters.filter(({ idle, minutes }) => idle > 0.2 * minutes);
		expect(dull.map(({ level }) => level)).toEqual([]);
		expect(chapters.map(longestWait).filter(({ wait }) => wait > 60)).toEqual([]);
	});

	test("never pay much less than one before", () => {
		const falls = chapters.filter((chapter, i) =>
			chapters.slice(0, i).some((earlier) => incomeOf(chapter) < 0.8 * incomeOf(earlier)),
		);
		expect(falls.map(({ level }) => level)).toEqual([]);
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
