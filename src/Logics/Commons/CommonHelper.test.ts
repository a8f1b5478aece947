/*
 * Checks how item lists, fragment packs, experience progress, window parameters and worker lookups
 * treat valid and broken input. A fresh headless run and a small set of tables are set up before
 * each test, so the expected ids and texts refer to those rows. Several tests compare the run's
 * console output exactly, so messages must not carry over from one test to the next.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { TableTool } from "@/Datas/TableConfig";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { CommonHelper } from "./CommonHelper";
import { Item } from "./Item";
import { Level } from "./Level";

let run: HeadlessRun;

beforeEach(() => {
	run = new HeadlessRun();
	const icon = "Images/CommonIcon/Item/item_icon_2";
	// Pack 2001 yields portions of 3 to 5, while pack 2002 has a `max_num` of 0 and cannot be
	// opened. Worker 500 has no row on purpose.
	TableTool.InitJson({
		TItem: { 1: { id: 1, quality: 4 }, 2: { id: 2, icon, quality: 3 } },
		TRandomDebris: {
			2001: { id: 2001, item_id: [4001, 4002], min_num: 3, max_num: 5 },
			2002: { id: 2002, item_id: [4001], min_num: 0, max_num: 0 },
		},
		TQuality: { 3: { id: 3, icon: "purple" } },
		TWorker: { 129: { worker_skill_id: [4001] }, 1: { worker_skill_id: [111] } },
		TWorkerSkill: { 4001: { type: 6, args1: 1 }, 111: { type: 1, args1: 111 } },
	});
});

describe("items", () => {
	// The first element decides how the whole value is read: a number or text means one pair, an
	// array means a list of pairs.
	test.each([
		{ value: [2, 100], items: [[2, 100]] },
		{ value: ["2", "100"], items: [[2, 100]] },
		{
			value: [
				[2, 100],
				[1, 5],
			],
			items: [
				[2, 100],
				[1, 5],
			],
		},
		{ value: [], items: [] },
	])("a list of items can be made from $value", ({ value, items }) => {
		expect(CommonHelper.ChangeToItemList(value).map(({ id, count }) => [id, count])).toEqual(items);
		// Both ids must exist in `TItem`, because an unknown id would log a warning here.
		expect(run.console.lines).toEqual([]);
	});

	test("a list of items is copied; a text is reported as an error", () => {
		const gold = new Item(2, 100);
		const [copy] = CommonHelper.ChangeToItemList([gold]);
		expect(copy).toEqual(gold);
		expect(copy).not.toBe(gold);
		expect(CommonHelper.ChangeToItemList("2")).toEqual([]);
		expect(run.console.texts("error")).toEqual(["转换为Item列表参数错误:2"]);
	});

	test("a pack is opened: the fragments add up to the pack's count", () => {
		const gold = new Item(2, 100);
		// Portions are capped by what is left, for example 4, 5 and 1. Repeated draws of one
		// fragment are merged, so ids stay unique.
		const [passedOn, ...fragments] = CommonHelper.ElaborationItemList([gold, new Item(2001, 10)]);
		expect(passedOn).toBe(gold);
		expect(fragments.reduce((sum, { count }) => sum + count, 0)).toBe(10);
		expect(new Set(fragments.map(({ id }) => id)).size).toBe(fragments.length);
		// A count of 2 is below `min_num`, so the single portion is cut to 2.
		expect(CommonHelper.ElaborationItemList([new Item(2001, 2)])).toMatchObject([{ count: 2 }]);
	});

	test("a pack without valid fragments stays closed and is reported", () => {
		const pack = new Item(2002, 1);
		// `TItem` lacks 2002 as well, which logs a warning, so only errors are counted below.
		expect(CommonHelper.ElaborationItemList([pack])).toEqual([pack]);
		expect(run.console.texts("error")).toHaveLength(1);
	});

	test("an item has a reward text and a quality frame; an unknown item only causes a warning", () => {
		const gold = new Item(2, 100);
		expect([gold.RewardInfo, gold.QualityIcon]).toEqual(['<img src="item_icon_2"/> X 100', "purple"]);
		expect(new Item(99)).toMatchObject({ count: 0, tableInfo: undefined });
		expect(run.console.texts("warn")).toEqual(["道具表找不到id: 99"]);
	});
});

// Division by 0 gives Infinity or NaN, and both become 0. Progress above 1 is not capped.
test.each([
	{ exp: 37, need: 100, rate: 0.37 },
	{ exp: 1, need: 3, rate: 0.33 },
	{ exp: 29, need: 100, rate: 0.28 }, // 29 / 100 * 100 is slightly less than 29
	{ exp: 5, need: 0, rate: 0 },
	{ exp: 0, need: 0, rate: 0 },
	{ exp: 150, need: 100, rate: 1.5 },
])("progress with $exp of $need experience: $rate", ({ exp, need, rate }) => {
	const level = new Level(5, exp);
	level.needUpgradeExp = need;
	expect(level.ExpRate).toBe(rate);
});

// Numbers are read with `parseInt`, so "12a" gives 12 and an empty text gives NaN.
test.each([
	{ text: "storeId|1||staffIndex|0", param: { storeId: 1, staffIndex: 0 } },
	{ text: "caveId|12", param: { caveId: 12 } },
	{ text: 'name|"灯"||count|12a', param: { name: "灯", count: 12 } },
	{ text: "7", param: 7 },
	{ text: "", param: Number.NaN },
])("the text $text gives the window parameter $param", ({ text, param }) => {
	expect(CommonHelper.GetWindowOpenParam(text)).toEqual(param);
});

test("window parameter with an invalid pair: the pair is reported and skipped", () => {
	// "a|1|2" splits into three parts instead of two. The message quotes the whole text, and `b`
	// is still read.
	expect(CommonHelper.GetWindowOpenParam("a|1|2||b|3")).toEqual({ b: 3 });
	expect(run.console.texts("error")).toEqual(["tb_guide_launch_jump_to表的<a|1|2||b|3>中数据出现错误"]);
});

test("a worker who catches no monsters: the monster id is -1", () => {
	// Worker 1 has a skill of another type and worker 500 has no row. Both end in the same error.
	expect([129, 1, 500].map(CommonHelper.GetWorkerTidProductionMonsterTid)).toEqual([1, -1, -1]);
	expect(run.console.texts("error")).toEqual(["职员<1>生产怪物失败", "职员<500>生产怪物失败"]);
});
