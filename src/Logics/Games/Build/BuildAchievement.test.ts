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
	{ from: [1, 0], exp: 179, to: [1, 179], why: "not enough" },
	{ from: [1, 0], exp: 900, to: [2, 900], why: "one level at a time, and the experience stays" },
	{ from: [4, 0], exp: 900, to: [4, 900], why: "diamond is the last" },
])("the statue gains experience: $why", ({ from: [level, before], exp, to }) => {
	const statue = new BuildAchievement(level, before);
	statue.AddExp(exp);
	expect([statue.lvInfo.lv, statue.lvInfo.exp]).toEqual(to);
	expect(statue.lvInfo.isMaxLevel).toBe(statue.lvInfo.needUpgradeExp === 0);
});
