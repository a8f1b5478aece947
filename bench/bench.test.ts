/*
 * Checks the limits and the printed table with the same three rows.
 */
import { expect, test } from "vitest";
import { isWithinLimits, type Row, tableOf } from "./Row";

test("limits apply to a row's figure, or to the ratio if the row has a second figure for comparison", () => {
	// 30 / 20 is exactly the limit of 1.5, which still passes.
	const row: Row = { what: "Sum", figure: 30, unit: "ms", peer: { name: "loop", figure: 20 }, atMost: 1.5 };
	// 299.5 is printed as 300 but fails, because the check uses the unrounded figure.
	const rows = [row, { ...row, figure: 31 }, { what: "Day", figure: 299.5, unit: "times", atLeast: 300 }];
	expect(rows.map(isWithinLimits)).toEqual([true, false, false]);
	expect(tableOf(rows).split("\n").slice(2)).toEqual([
		"| Sum | 30 ms | 20 ms (loop) | 1.5 | at most 1.5 | yes |",
		"| Sum | 31 ms | 20 ms (loop) | 1.55 | at most 1.5 | NO |",
		"| Day | 300 times |  |  | at least 300 | NO |",
	]);
});
