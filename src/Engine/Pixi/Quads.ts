import type { DefaultBatchableMeshElement } from "pixi.js";
import { ViewPart } from "./ViewPart";

/** Corner numbers of the triangles: two triangles for each four-cornered piece. All `Quads` share this list. */
const triangles: number[] = [];

/**
 * Part of a view that consists of any number of four-cornered pieces. A triangle is stored as a piece whose last two
 * corners are equal.
 */
export class Quads extends ViewPart implements DefaultBatchableMeshElement {
	readonly packAsQuad = false;
	readonly indexOffset = 0;
	readonly attributeOffset = 0;
	/** x and y of each corner in the view's coordinates. The y axis points down. */
	readonly positions: number[] = [];
	/** x and y of each corner in the texture, from 0 to 1. */
	readonly uvs: number[] = [];
	/** Number of pieces for which the renderer's buffers have space. */
	private reservedCount = 0;

	get attributeSize(): number {
		return this.reservedCount * 4;
	}

	get indexSize(): number {
		return this.reservedCount * 6;
	}

	get indices(): number[] {
		return triangles;
	}

	clear(): void {
		this.positions.length = 0;
		this.uvs.length = 0;
	}

	/**
	 * Reserves enough space for all pieces and fills unused space with zeros. Returns true if the renderer must build its
	 * buffers again.
	 */
	fillReserved(): boolean {
		const count = this.positions.length / 8;
		const fits = count <= this.reservedCount && count >= this.reservedCount / 4;
		if (!fits) this.reservedCount = this.reservedCount === 0 ? count : count + 4;
		while (this.positions.length < this.reservedCount * 8) this.positions.push(0);
		while (this.uvs.length < this.reservedCount * 8) this.uvs.push(0);
		while (triangles.length < this.reservedCount * 6) {
			const corner = (triangles.length / 6) * 4;
			triangles.push(corner, corner + 1, corner + 2, corner, corner + 2, corner + 3);
		}
		return !fits;
	}
}
