/*
 * Plays the levels once on paper with the real tables, prints them as a table and checks their
 * pace and income. The tests share the chapters and only read them.
 */
import { beforeAll, describe, expect, test } from "vitest";
import { TableTool, TPlayerLevelConfig } from "@/Datas/TableConfig";
import { tablesFromDisk } from "@/Datas/tablesFromDisk";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { chapterTable, incomeOf, longestWait } from "./chapterTable";
import { type Chapter, PaperGame } from "./PaperGame";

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

describe("all levels on paper", () => {
	test("can be finished", () => {
		expect(chapters).toHaveLength(levels);
	});

	test("always have something for sale, and seldom leave only a construction to wait for", () => {
		// Up to a fifth of a level may be idle: 10 minutes of 50.
		const dull = chapters.filter(({ idle, minutes }) => idle > 0.2 * minutes);
		expect(dull.map(({ level }) => level)).toEqual([]);
		expect(chapters.map(longestWait).filter(({ wait }) => wait > 60)).toEqual([]);
	});

	test("never pay much less than one before", () => {
		// Comparing with every earlier level also catches a slow decline. Incomes of 100, 85 and
		// 75 fail at 75, which is below 80, although it is more than 0.8 * 85.
		const falls = chapters.filter((chapter, i) =>
			chapters.slice(0, i).some((earlier) => incomeOf(chapter) < 0.8 * incomeOf(earlier)),
		);
		expect(falls.map(({ level }) => level)).toEqual([]);
	});
});
