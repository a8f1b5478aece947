import { engine } from "@/Engine/Running";

/** Square matrix. In this class, the word "orthogonal" only means "square". */
export class Util_OrthogonalMatrix {
	/** Number of rows and columns. Not a whole number if the values don't form a square. */
	readonly Size: number;
	/** Values of the matrix, as a list of rows. Empty if the values don't form a square. */
	readonly Array: number[][];

	/** Takes all values in one list, or one list for each row. */
	constructor(values: readonly number[] | readonly (readonly number[])[]) {
		const flat = values.flat();
		this.Size = Math.sqrt(flat.length);
		this.Array = [];
		if (!Util_OrthogonalMatrix.CheckOrthogonalMatrix(this)) return;

		while (flat.length > 0) this.Array.push(flat.splice(0, this.Size));
	}

	get IsOrthogonalMatrix(): boolean {
		return Number.isInteger(this.Size);
	}

	static CheckOrthogonalMatrix(matrix: Util_OrthogonalMatrix): boolean {
		if (!matrix.IsOrthogonalMatrix) engine.platform.console.error("使用的不是正交矩阵");
		return matrix.IsOrthogonalMatrix;
	}

	/** Returns the inverse matrix. Returns undefined if the matrix has no inverse. */
	static Inverse(matrix: Util_OrthogonalMatrix): Util_OrthogonalMatrix | undefined {
		if (!Util_OrthogonalMatrix.CheckOrthogonalMatrix(matrix)) return undefined;

		// Gauss-Jordan elimination: the identity matrix in the right half becomes the inverse matrix.
		const rows = matrix.Array.map((row, i) => [...row, ...row.map((_, j) => (i === j ? 1 : 0))]);
		for (let i = 0; i < rows.length; i++) {
			const [pivot] = rows.slice(i).sort((a, b) => Math.abs(b[i]) - Math.abs(a[i]));
			if (pivot[i] === 0) return undefined;

			rows.splice(rows.indexOf(pivot), 1);
			rows.splice(i, 0, pivot);
			scale(pivot, 1 / pivot[i]);
			for (const row of rows) if (row !== pivot) subtract(row, pivot, row[i]);
		}
		return new Util_OrthogonalMatrix(rows.map((row) => row.slice(matrix.Size)));
	}
}

function scale(row: number[], factor: number): void {
	for (let i = 0; i < row.length; i++) row[i] *= factor;
}

function subtract(row: number[], other: readonly number[], factor: number): void {
	for (let i = 0; i < row.length; i++) row[i] -= other[i] * factor;
}
