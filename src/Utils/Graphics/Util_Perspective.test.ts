/*
 * Checks perspective matrices by exact values for a simple shape, by corner positions for larger
 * ones, and by the results for input that has no usable inverse.
 */
import { expect, test } from "vitest";
import type { Point } from "@/Engine/Scene/Geometry";
import { Test_Perspective } from "./Test_pre";
import { type Mat3, Util_Perspective } from "./Util_Perspective";

/**
 * Reads the numbers as x, y pairs, so eight numbers make four corners.
 */
const quad = (...numbers: number[]): Point[] => [0, 2, 4, 6].map((i) => ({ x: numbers[i], y: numbers[i + 1] }));
/** Turns -0 into 0, because `toEqual` treats both as different numbers. */
const positive = (mat: Mat3) => mat.map((value) => value + 0);
const SQUARE = quad(0, 0, 1, 0, 1, 1, 0, 1);
const TRAPEZOID = quad(0, 0, 4, 0, 3, 2, 1, 2);

test("a square is mapped to a trapezoid, and the reverse matrix is exact", () => {
	const view = new Util_Perspective(SQUARE, TRAPEZOID);
	// The source is the unit square, whose own matrix is the identity, so this is just the
	// trapezoid's matrix.
	expect(positive(view.SrcToDstMat)).toEqual([4, 2, 0, 0, 4, 0, 0, 1, 1]);
	expect(positive(view.DstToSrcMat)).toEqual([0.25, -0.125, 0, 0, 0.25, 0, 0, -0.25, 1]);
	// The depth is 0.5 + 1 = 1.5, which gives x = 3 / 1.5 and y = 2 / 1.5.
	expect(view.GetDstPosBySrcPos({ x: 0.5, y: 0.5 })).toEqual({ x: 2, y: 4 / 3 });
	const wide = Util_Perspective.CalculatePerspectiveMat(quad(0, 0, 2, 0, 2, 1, 0, 1));
	expect(positive(wide)).toEqual([2, 0, 0, 0, 1, 0, 0, 0, 1]);
});

test.each([
	[TRAPEZOID, quad(10, -5, 300, 40, 260, 700, -80, 500)],
	[quad(0, 0, 750, 0, 750, 1334, 0, 1334), TRAPEZOID],
	[TRAPEZOID, TRAPEZOID],
])("each corner is mapped to the matching corner and back", (from, to) => {
	const check = new Test_Perspective();
	const view = new Util_Perspective(from, to);
	for (const [index, corner] of from.entries()) {
		// `isRight` allows a difference below 0.00001, which absorbs rounding errors.
		expect(check.isRight(corner, to[index], view.SrcToDstMat)).toBe(true);
		expect(check.isRight(to[index], corner, view.DstToSrcMat)).toBe(true);
	}
});

test("corners on one line give NaN; a matrix without an inverse is returned unchanged", () => {
	// With all corners on one line, `den` is 0 and `g` becomes 0 / 0.
	const line = new Util_Perspective(SQUARE, quad(0, 0, 1, 0, 2, 0, 3, 0));
	expect(line.GetDstPosBySrcPos({ x: 0.5, y: 0.5 })).toEqual({ x: Number.NaN, y: Number.NaN });
	// The second row is twice the first, so the determinant is 0.
	const flat = [1, 2, 3, 2, 4, 6, 0, 0, 1];
	expect(Util_Perspective.InvertMat3(flat)).toBe(flat);
	// Minors keep their plain sign: the second value is 4 * 10 - 6 * 7 = -2.
	expect(Test_Perspective.Adjoint([1, 2, 3, 4, 5, 6, 7, 8, 10])).toEqual([2, -2, -3, -4, -11, -6, -3, -6, -3]);
});
