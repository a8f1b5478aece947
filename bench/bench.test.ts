import { expect, test } from "vitest";
import { holds, type Row, tableOf } from "./Row";

test("a row holds by its ratio to the peer, or by its own figure", () => {
	const row: Row = { what: "Sum", figure: 30, unit: "ms", peer: { name: "loop", figure: 20 }, atMost: 1.5 };
	const rows = [row, { ...row, figure: 31 }, { what: "Day", figure: 299.5, unit: "times", atLeast: 300 }];
	expect(rows.map(holds)).toEqual([true, false, false]);
	expect(tableOf(rows).split("\n").slice(2)).toEqual([
		"| Sum | 30 ms | 20 ms (loop) | 1.5 | at most 1.5 | yes |",
		"| Sum | 31 ms | 20 ms (loop) | 1.55 | at most 1.5 | NO |",
		"| Day | 300 times |  |  | at least 300 | NO |",
	]);
});
