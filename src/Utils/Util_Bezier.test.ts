/*
 * Checks limiting, interpolation and Bézier curves, including the results and logged errors for
 * bad arguments. A new headless run before each test gives it a console to read the errors from.
 */
import { beforeEach, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Util_Bezier } from "./Util_Bezier";

const HILL = [
	{ x: 0, y: 0 },
	{ x: 100, y: 200 },
	{ x: 200, y: 0 },
];
/**
 * Middle of the curve: at 0.5 the weights are 0.25, 0.5 and 0.25, so y is 0.5 × 200 = 100.
 */
const TOP = { x: 100, y: 100 };

let run: HeadlessRun;

beforeEach(() => {
	run = new HeadlessRun();
});

test("numbers are limited to the range between two bounds, in any order of the bounds", () => {
	// Without bounds, the range is 0 to 1.
	expect([Util_Bezier.Clamp(5), Util_Bezier.Clamp(-2), Util_Bezier.Clamp(0.3, 1, 0)]).toEqual([1, 0, 0.3]);
	expect([Util_Bezier.Lerp_Number(10, 20, 0.25), Util_Bezier.Lerp_Number(10, 20, 2)]).toEqual([12.5, 20]);
	expect(Util_Bezier.Lerp_Vector3({ x: 0, y: 0, z: 0 }, { x: 2, y: 4, z: 6 }, 0.5)).toEqual({ x: 1, y: 2, z: 3 });
	expect([Util_Bezier.Clamp(Number.NaN), Util_Bezier.Clamp(1, Number.NaN)]).toEqual([Number.NaN, Number.NaN]);
	// The number in the message is the index of the NaN argument, counted from 0.
	expect(run.console.texts("error")).toEqual(["LimitNumber 第0个位置的参数错误", "LimitNumber 第1个位置的参数错误"]);
});

test("a curve contains both ends and the requested number of points between them", () => {
	const [left, top, right] = HILL;
	expect([Util_Bezier.Bezier_Vector2(HILL, 0.5), Util_Bezier.Bezier_Vector2(left, top, right, 0.5)]).toEqual([
		TOP,
		TOP,
	]);
	expect(Util_Bezier.Bezier_Vector2_List(HILL, 1)).toEqual([left, TOP, right]);
	expect(Util_Bezier.Bezier_Vector2_List(left, top, right, 0)).toEqual([left, right]);
	// The count excludes the ends: 10 + 2 = 12.
	expect(Util_Bezier.Bezier_Vector2_List(HILL, 10)).toHaveLength(12);
});

test("too few points or a negative count: an error is logged", () => {
	const [point] = HILL;
	// Bad input still returns a value: a single point gives the origin here, while the list
	// functions below give back the points they received.
	expect(Util_Bezier.Bezier_Vector2([point], 0.5)).toEqual({ x: 0, y: 0 });
	expect(Util_Bezier.Bezier_Vector2_List([point], 3)).toEqual([point]);
	expect(Util_Bezier.Bezier_Vector2_List(HILL, -1)).toEqual(HILL);
	const few = "贝塞尔曲线参数数量不足";
	expect(run.console.texts("error")).toEqual([few, few, "分割数量应该大于等于0"]);
});
