/*
 * Tests random functions by fixing the generator at its lowest and highest result, which shows
 * whether bounds are included. Shuffling is tested by counting many results instead, since two
 * extremes say nothing about how evenly the orders are spread.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Util_Random } from "./Util_Random";

/** Lowest and highest number that the random generator can return. */
const EXTREMES = [0, 1 - Number.EPSILON / 2];

function atExtremes<T>(draw: () => T): T[] {
	return EXTREMES.map((chance) => {
		// The run must exist before `draw` is called, as it supplies the random number. That is
		// why the table holds functions, not finished results.
		new HeadlessRun({ random: () => chance });
		return draw();
	});
}

// With the weights 0, 0, 5, 0, a draw of 0 already matches index 0, although its weight is 0. A
// draw just below 5 is first reached at index 2.
test.each<[name: string, draw: () => unknown, lowest: unknown, highest: unknown]>([
	["a whole number, upper bound excluded", () => Util_Random.RangeInt(1000, 10000), 1000, 9999],
	["a whole number, bounds included", () => Util_Random.RangeInt(1, 3, true), 1, 3],
	["a number, bounds in reverse order", () => Util_Random.RangeFloat(5, 1, 2), 1, 5],
	["a chance of 100 out of 100", () => Util_Random.RangeBool(100, 100), true, true],
	["a chance of 0 out of 100", () => Util_Random.RangeBool(0, 100), false, false],
	["an element", () => Util_Random.RangeArray(["a", "b"]), "a", "b"],
	["an element of an empty list", () => Util_Random.RangeArray([]), undefined, undefined],
	["a value of a dictionary", () => Util_Random.RangeDic({ 7: "a", 8: "b" }), "a", "b"],
	["an index by weight", () => Util_Random.NumberAxisRandomArithmetic([0, 0, 5, 0]), 0, 2],
	["an index by weights with rounding errors", () => Util_Random.NumberAxisRandomArithmetic([0.1, 0.2, 0.3]), 0, 2],
	["an index of an empty list", () => Util_Random.NumberAxisRandomArithmetic([]), -1, -1],
	[
		"a point in a circle with the radius 0",
		() => Util_Random.RangeCircleVector2({ x: 3, y: 4 }, 0),
		{ x: 3, y: 4 },
		{ x: 3, y: 4 },
	],
])("$0: the lowest random result is $2, the highest is $3", (_name, draw, lowest, highest) => {
	expect(atExtremes(draw)).toEqual([lowest, highest]);
});

test("shuffling makes all orders equally likely and does not change the list itself", () => {
	new HeadlessRun();
	const list = ["a", "b", "c"];
	const counts: Record<string, number> = {};
	for (let i = 0; i < 6000; i++) {
		const order = Util_Random.ShuffleInPlace(list).join("");
		counts[order] = (counts[order] ?? 0) + 1;
	}
	expect(list).toEqual(["a", "b", "c"]);
	// An order that never occurs has no entry in `counts`, so the minimum below could not reveal
	// it.
	expect(Object.keys(counts)).toHaveLength(6);
	// 6000 shuffles over 6 orders give about 1000 each; 850 leaves room for chance.
	expect(Math.min(...Object.values(counts))).toBeGreaterThan(850);
});
