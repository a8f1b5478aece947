/*
 * Checks matrix inversion for both input forms, and the results for input that has no inverse or
 * is not square.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Util_OrthogonalMatrix } from "./Util_Mat";

test("the inverse of a square matrix, created from one list or from rows", () => {
	new HeadlessRun();
	const inverse = (values: number[] | number[][]) =>
		Util_OrthogonalMatrix.Inverse(new Util_OrthogonalMatrix(values))?.Array;
	// The zero in the top left corner forces a swap of the rows before the first division.
	expect(inverse([0, 2, 1, 0])).toEqual([
		[0, 1],
		[0.5, 0],
	]);
	expect(
		inverse([
			[2, 0],
			[0, 4],
		]),
	).toEqual([
		[0.5, 0],
		[0, 0.25],
	]);
	// The second row is twice the first, so elimination leaves a pivot of 0.
	expect(inverse([1, 2, 2, 4])).toBeUndefined();
});

test("eight values do not form a square matrix: an error is logged", () => {
	const run = new HeadlessRun();
	expect(new Util_OrthogonalMatrix([1, 2, 3, 4, 5, 6, 7, 8]).IsOrthogonalMatrix).toBe(false);
	expect(run.console.texts("error")).toEqual(["使用的不是正交矩阵"]);
});
