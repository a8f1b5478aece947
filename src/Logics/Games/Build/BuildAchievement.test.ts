/*
 * Checks how the statue turns added experience into levels, with thresholds from the loaded
 * tables, so a changed table can break these cases.
 */
import { beforeAll, expect, test } from "vitest";
import { TableTool } from "@/Datas/TableConfig";
import { tablesFromDisk } from "@/Datas/tablesFromDisk";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { BuildAchievement } from "./BuildAchievement";

beforeAll(async () => {
	new HeadlessRun();
	await TableTool.InitTable(tablesFromDisk);
});

test.each([
	{ from: [1, 0], exp: 179, to: [1, 179], why: "not enough for the next level: the level stays" },
	{
		from: [1, 0],
		exp: 900,
		to: [2, 900],
		why: "enough for several levels: the statue rises one level and keeps the experience",
	},
	{ from: [4, 0], exp: 900, to: [4, 900], why: "the last level is reached: the level stays" },
])("the statue gains experience: $why", ({ from: [level, before], exp, to }) => {
	// At level 4 the needed experience is 0, so 900 still reaches `UpLevel`, where `isMaxLevel`
	// keeps the level.
	const statue = new BuildAchievement(level, before);
	statue.AddExp(exp);
	expect([statue.lvInfo.lv, statue.lvInfo.exp]).toEqual(to);
	// Both values must come from the same table row, also after a rise.
	expect(statue.lvInfo.isMaxLevel).toBe(statue.lvInfo.needUpgradeExp === 0);
});
