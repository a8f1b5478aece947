import type { Point } from "@/Engine/Scene/Geometry";

/** Matrix of 3 × 3 numbers, row by row. */
export type Mat3 = readonly number[];

/** Four corners, in the order that matches (0, 0), (1, 0), (1, 1) and (0, 1) of the unit square. */
export type Quad = readonly Readonly<Point>[];

/** Perspective transformation that maps one quadrilateral to another. */
export class Util_Perspective {
	readonly SrcToDstMat: Mat3;
	readonly DstToSrcMat: Mat3;
	private readonly mToRectMat: Mat3;
	private readonly mToQuadMat: Mat3;

	constructor(
		readonly SrcPosArray: Quad,
		readonly DstPosArray: Quad,
	) {
		this.mToRectMat = Util_Perspective.InvertMat3(Util_Perspective.CalculatePerspectiveMat(SrcPosArray));
		this.mToQuadMat = Util_Perspective.CalculatePerspectiveMat(DstPosArray);
		this.SrcToDstMat = Util_Perspective.Multiply(this.mToQuadMat, this.mToRectMat);
		this.DstToSrcMat = Util_Perspective.InvertMat3(this.SrcToDstMat);
	}

	GetDstPosBySrcPos(srcPos: Readonly<Point>): Point {
		return Util_Perspective.CalculateVec3MulMat3(srcPos, this.SrcToDstMat);
	}

	GetSrcPosByDstPos(dstPos: Readonly<Point>): Point {
		return Util_Perspective.CalculateVec3MulMat3(dstPos, this.DstToSrcMat);
	}

	/** Returns the matrix that maps the unit square to these corners. The last three corners must not be on one line. */
	static CalculatePerspectiveMat([p0, p1, p2, p3]: Quad): Mat3 {
		const [dx1, dx2, sx] = [p1.x - p2.x, p3.x - p2.x, p0.x - p1.x + p2.x - p3.x];
		const [dy1, dy2, sy] = [p1.y - p2.y, p3.y - p2.y, p0.y - p1.y + p2.y - p3.y];
		const den = dx1 * dy2 - dx2 * dy1;
		const g = (sx * dy2 - dx2 * sy) / den;
		const h = (dx1 * sy - sx * dy1) / den;
		return [
			...[(g + 1) * p1.x - p0.x, (h + 1) * p3.x - p0.x, p0.x],
			...[(g + 1) * p1.y - p0.y, (h + 1) * p3.y - p0.y, p0.y],
			...[g, h, 1],
		];
	}

	static CalculateVec3MulMat3({ x, y }: Readonly<Point>, mat: Mat3): Point {
		const depth = mat[6] * x + mat[7] * y + mat[8];
		return { x: (mat[0] * x + mat[1] * y + mat[2]) / depth, y: (mat[3] * x + mat[4] * y + mat[5]) / depth };
	}

	/** Returns the product of both matrices. The product applies `b` to a point first, then `a`. */
	static Multiply(a: Mat3, b: Mat3): Mat3 {
		return a.map((_, index) => {
			const [row, column] = [index - (index % 3), index % 3];
			return a[row] * b[column] + a[row + 1] * b[column + 3] + a[row + 2] * b[column + 6];
		});
	}

	/** Returns the inverse matrix. Returns `mat` itself if `mat` has no inverse. */
	static InvertMat3(mat: Mat3): Mat3 {
		const determinant = Util_Perspective.Determinant(mat);
		return determinant === 0 ? mat : Util_Perspective.Adjoint(mat).map((value) => value / determinant);
	}

	static Determinant([m0, m1, m2, m3, m4, m5, m6, m7, m8]: Mat3): number {
		return m0 * (m4 * m8 - m5 * m7) - m1 * (m3 * m8 - m5 * m6) + m2 * (m3 * m7 - m4 * m6);
	}

	/** Returns the adjugate matrix. Divided by the determinant, the adjugate is the inverse matrix. */
	static Adjoint([m0, m1, m2, m3, m4, m5, m6, m7, m8]: Mat3): Mat3 {
		return [
			...[m4 * m8 - m7 * m5, -(m1 * m8 - m7 * m2), m1 * m5 - m4 * m2],
			...[-(m3 * m8 - m6 * m5), m0 * m8 - m6 * m2, -(m0 * m5 - m3 * m2)],
			...[m3 * m7 - m6 * m4, -(m0 * m7 - m6 * m1), m0 * m4 - m3 * m1],
		];
	}

	static TransposeMat3([m0, m1, m2, m3, m4, m5, m6, m7, m8]: Mat3): Mat3 {
		return [m0, m3, m6, m1, m4, m7, m2, m5, m8];
	}
}
