import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Util_Random } from "./Util_Random";

/** Lowest and highest number that the random generator can return. */
const EXTREMES = [0, 1 - Number.EPSILON / 2];

function atExtremes<T>(draw: () => T): T[] {
	return EXTREMES.map((chance) => {
		new HeadlessRun({ random: () => chance });
		return draw();
	});
}

test.each<[name: string, draw: () => unknown, lowest: unknown, highest: unknown]>([
	["a whole number", () => Util_Random.RangeInt(1000, 10000), 1000, 9999],
	["a whole number, bounds included", () => Util_Random.RangeInt(1, 3, true), 1, 3],
	["a number between turned bounds", () => Util_Random.RangeFloat(5, 1, 2), 1, 5],
	["a sure chance", () => Util_Random.RangeBool(100, 100), true, true],
	["no chance", () => Util_Random.RangeBool(0, 100), false, false],
	["an element", () => Util_Random.RangeArray(["a", "b"]), "a", "b"],
	["an element of nothing", () => Util_Random.RangeArray([]), undefined, undefined],
	["a value of a dictionary", () => Util_Random.RangeDic({ 7: "a", 8: "b" }), "a", "b"],
	["a weighted place", () => Util_Random.NumberAxisRandomArithmetic([0, 0, 5, 0]), 0, 2],
	["a place among weights with rounding noise", () => Util_Random.NumberAxisRandomArithmetic([0.1, 0.2, 0.3]), 0, 2],
	["a place in no list", () => Util_Random.NumberAxisRandomArithmetic([]), -1, -1],
	[
		"a point of a circle of radius 0",
		() => Util_Random.RangeCircleVector2({ x: 3, y: 4 }, 0),
		{ x: 3, y: 4 },
		{ x: 3, y: 4 },
	],
])("%s", (_name, draw, lowest, highest) => {
	expect(atExtremes(draw)).toEqual([lowest, highest]);
});

test("shuffling gives every order alike and leaves the list as it was", () => {
	new HeadlessRun();
	const list = ["a", "b", "c"];
	const counts: Record<string, number> = {};
	for (let i = 0; i < 6000; i++) {
		const order = Util_Random.ShuffleInPlace(list).join("");
		counts[order] = (counts[order] ?? 0) + 1;
	}
	expect(list).toEqual(["a", "b", "c"]);
	expect(Object.keys(counts)).toHaveLength(6);
	expect(Math.min(...Object.values(counts))).toBeGreaterThan(850);
});
