/*
 * Tests trigger and show conditions from their text to the result of the check. Each test builds a
 * group from a text, gives it a stub input and then calls the check, with a new headless run
 * created beforehand. The show tests also compare the logged errors.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { GuideShowConditionGroup, GuideTriggerConditionGroup } from "./GuideConditionSet";

let run: HeadlessRun;

beforeEach(() => {
	run = new HeadlessRun();
});

/**
 * Two kinds separated by "||", each followed by ":" and its conditions. For a trigger, the kind of
 * the event selects the part that counts: event 102 with 1 and 3 passes, while 1 and 2 fails
 * because 2 is below 3.
 */
const STORE = "1:==|default|WinBuildStore||102:==|default|1|>=|data|3";

test.each([
	{ text: "4:==|default|501000", event: ["4", 501000], isTrue: true },
	{ text: "3:==|default|512000x", event: ["3", 512000], isTrue: false },
	{ text: STORE, event: ["1", "WinBuildStore"], isTrue: true },
	{ text: STORE, event: ["102", 1, 3], isTrue: true },
	{ text: STORE, event: ["102", 1, 2], isTrue: false },
	{ text: STORE, event: ["2", "WinBuildStore"], isTrue: false },
	{ text: "", event: ["1", "WinHud"], isTrue: true },
])("event $event starts a guide with the trigger $text: $isTrue", ({ text, event: [kind, first, second], isTrue }) => {
	const conditions = new GuideTriggerConditionGroup(1, text, true);
	conditions.SetInput({ FixedInputObj: (_kind, value, data) => ({ default: value, data }) });
	expect(conditions.Check(String(kind), first, second)).toBe(isTrue);
});

describe("show conditions", () => {
	// The text "3.7" separates the two ways of comparing: it counts as 3 for ">=" but is not equal
	// to "3" for "!=", so both conditions are true.
	const state = { default: "3.7", data: { storeId: 2 } };

	// Unlike trigger kinds, all show kinds must be true, so ">=|default|3" doesn't help when kind
	// 2 fails. A repeated kind replaces the earlier one: "==|default|9" is dropped, and 3 > 2
	// decides.
	test.each([
		{ text: "1:>=|default|3", isTrue: true },
		{ text: "1:>|default|3", isTrue: false },
		{ text: "1:!=|default|3", isTrue: true },
		{ text: "1:>=|default|3|==|data.storeId|2", isTrue: true },
		{ text: "1:>=|default|3|==|data.storeId|1", isTrue: false },
		{ text: "1:>=|default|3||2:<|default|3", isTrue: false },
		{ text: "1:==|default", isTrue: false, error: "7的条件类型1的条件可能出现错误" },
		{ text: "1", isTrue: true, error: "7的条件不完善" },
		{ text: "1:~|default|3", isTrue: false, error: "<default>出现错误的引导条件值检测操作" },
		{ text: "1:>|default|many", isTrue: false, error: "<default>检查值出现错误，条件值：NaN，传入值：3" },
		{ text: "1:==|data|2", isTrue: false, error: "7的条件类型1的条件data拿不到值" },
		{ text: "1:==|default|9||1:>|default|2", isTrue: true, error: "7的条件类型1出现重复，会被进行覆盖" },
	])("the condition $text is fulfilled: $isTrue", ({ text, isTrue, error }) => {
		const conditions = new GuideShowConditionGroup(7, text, true);
		conditions.SetInput({ FixedInputObj: () => state });
		expect(conditions.Check()).toBe(isTrue);
		// Rows without `error` also require an empty log, so an ordinary false result must not
		// report anything.
		expect(run.console.texts("error")).toEqual(error ? [error] : []);
	});
});
