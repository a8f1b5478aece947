/*
 * Compares sums, products, quotients and rounded values with exact literals, and checks how a
 * failing calculation is reported.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import Util_Calculate from "./Util_Calculate";

const { PreciseNumber, AccurateAdd, AccurateSub, AccurateMul, AccurateDiv } = Util_Calculate;

// `toBe` allows no tolerance. For 1.5e-7 the scale is 10 ** 8, so 15 * 200000000 / 10 ** 16 gives
// 3e-7.
test.each([
	["0.1 + 0.2", AccurateAdd(0.1, 0.2), 0.3],
	["0.3 - 0.1", AccurateSub(0.3, 0.1), 0.2],
	["0.1 * 0.2", AccurateMul(0.1, 0.2), 0.02],
	["1.5e-7 * 2", AccurateMul(1.5e-7, 2), 3e-7],
	["0.6 / 0.2", AccurateDiv(0.6, 0.2), 3],
	["6 / 0.2", AccurateDiv(6, 0.2), 30],
	["1.23456 rounded", PreciseNumber(1.23456), 1.23],
	["-45.67 rounded", PreciseNumber(-45.67), -45.7],
	["123.5 rounded", PreciseNumber(123.5), 124],
])("%s = %d", (_term, result, expected) => {
	expect(result).toBe(expected);
});

test("a missing number: returns -1 and logs an error", () => {
	const run = new HeadlessRun();
	// Reading the decimals of `undefined` throws; the catch logs this and returns -1.
	expect(AccurateAdd(1, undefined as never)).toBe(-1);
	expect(run.console.texts("error")).toHaveLength(1);
});
