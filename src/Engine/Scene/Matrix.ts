import type { Point } from "./Geometry";

/** Transformation that moves, turns and scales points: (x, y) becomes (a x + c y + x0, b x + d y + y0). */
export interface Matrix {
	a: number;
	b: number;
	c: number;
	d: number;
	x0: number;
	y0: number;
}

export const IDENTITY: Readonly<Matrix> = { a: 1, b: 0, c: 0, d: 1, x0: 0, y0: 0 };

/** Returns a matrix that applies `inner` first and then `outer`. */
export function multiply(outer: Matrix, inner: Matrix): Matrix {
	return {
		a: outer.a * inner.a + outer.c * inner.b,
		b: outer.b * inner.a + outer.d * inner.b,
		c: outer.a * inner.c + outer.c * inner.d,
		d: outer.b * inner.c + outer.d * inner.d,
		x0: outer.a * inner.x0 + outer.c * inner.y0 + outer.x0,
		y0: outer.b * inner.x0 + outer.d * inner.y0 + outer.y0,
	};
}

export function apply(matrix: Matrix, { x, y }: Point): Point {
	return { x: matrix.a * x + matrix.c * y + matrix.x0, y: matrix.b * x + matrix.d * y + matrix.y0 };
}

/** Applies the inverse of the matrix to a point. Returns (0, 0) if the matrix scales to 0. */
export function applyInverse(matrix: Matrix, point: Point): Point {
	const { a, b, c, d } = matrix;
	const size = a * d - b * c;
	if (size === 0) return { x: 0, y: 0 };

	const x = point.x - matrix.x0;
	const y = point.y - matrix.y0;
	return { x: (d * x - c * y) / size, y: (a * y - b * x) / size };
}
