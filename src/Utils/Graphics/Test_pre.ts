import type { Point } from "@/Engine/Scene/Geometry";
import { type Mat3, type Quad, Util_Perspective } from "./Util_Perspective";

const CLOSE = 0.00001;

/** Helpers for tests of perspective matrices. */
export class Test_Perspective {
	/** Returns the matrix that maps the unit square to these corners. */
	GetQuadTo(corners: Quad): Mat3 {
		return Util_Perspective.CalculatePerspectiveMat(corners);
	}

	Mul(point: Readonly<Point>, mat: Mat3): Point {
		return Util_Perspective.CalculateVec3MulMat3(point, mat);
	}

	isEqual(a: Readonly<Point>, b: Readonly<Point>): boolean {
		return Math.abs(a.x - b.x) < CLOSE && Math.abs(a.y - b.y) < CLOSE;
	}

	isRight(point: Readonly<Point>, expected: Readonly<Point>, mat: Mat3): boolean {
		return this.isEqual(this.Mul(point, mat), expected);
	}

	Invset(): void {}

	static Determinant(mat: Mat3): number {
		return Util_Perspective.Determinant(mat);
	}

	/** Returns the matrix of minors. `Util_Perspective.Adjoint` also changes signs and transposes the matrix. */
	static Adjoint([m0, m1, m2, m3, m4, m5, m6, m7, m8]: Mat3): Mat3 {
		return [
			...[m4 * m8 - m5 * m7, m3 * m8 - m5 * m6, m3 * m7 - m4 * m6],
			...[m1 * m8 - m2 * m7, m0 * m8 - m2 * m6, m0 * m7 - m1 * m6],
			...[m1 * m5 - m2 * m4, m0 * m5 - m2 * m3, m0 * m4 - m1 * m3],
		];
	}
}
