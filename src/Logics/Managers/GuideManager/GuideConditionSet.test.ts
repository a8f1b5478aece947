import { beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { GuideShowConditionGroup, GuideTriggerConditionGroup } from "./GuideConditionSet";

let run: HeadlessRun;

beforeEach(() => {
	run = new HeadlessRun();
});

const STORE = "1:==|default|WinBuildStore||102:==|default|1|>=|data|3";

test.each([
	{ text: "4:==|default|501000", event: ["4", 501000], holds: true },
	{ text: "3:==|default|512000x", event: ["3", 512000], holds: false },
	{ text: STORE, event: ["1", "WinBuildStore"], holds: true },
	{ text: STORE, event: ["102", 1, 3], holds: true },
	{ text: STORE, event: ["102", 1, 2], holds: false },
	{ text: STORE, event: ["2", "WinBuildStore"], holds: false },
	{ text: "", event: ["1", "WinHud"], holds: true },
])('$event begins what waits for "$text": $holds', ({ text, event: [kind, first, second], holds }) => {
	const conditions = new GuideTriggerConditionGroup(1, text, true);
	conditions.SetInput({ FixedInputObj: (_kind, value, data) => ({ default: value, data }) });
	expect(conditions.Check(String(kind), first, second)).toBe(holds);
});

describe("what may be shown", () => {
	const state = { default: "3.7", data: { storeId: 2 } };

	test.each([
		{ text: "1:>=|default|3", holds: true },
		{ text: "1:>|default|3", holds: false },
		{ text: "1:!=|default|3", holds: true },
		{ text: "1:>=|default|3|==|data.storeId|2", holds: true },
		{ text: "1:>=|default|3|==|data.storeId|1", holds: false },
		{ text: "1:>=|default|3||2:<|default|3", holds: false },
		{ text: "1:==|default", holds: false, error: "7的条件类型1的条件可能出现错误" },
		{ text: "1", holds: true, error: "7的条件不完善" },
		{ text: "1:~|default|3", holds: false, error: "<default>出现错误的引导条件值检测操作" },
		{ text: "1:>|default|many", holds: false, error: "<default>检查值出现错误，条件值：NaN，传入值：3" },
		{ text: "1:==|data|2", holds: false, error: "7的条件类型1的条件data拿不到值" },
		{ text: "1:==|default|9||1:>|default|2", holds: true, error: "7的条件类型1出现重复，会被进行覆盖" },
	])('"$text": $holds', ({ text, holds, error }) => {
		const conditions = new GuideShowConditionGroup(7, text, true);
		conditions.SetInput({ FixedInputObj: () => state });
		expect(conditions.Check()).toBe(holds);
		expect(run.console.texts("error")).toEqual(error ? [error] : []);
	});
});
