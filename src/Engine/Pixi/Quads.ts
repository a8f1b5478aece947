import type { DefaultBatchableMeshElement } from "pixi.js";
import { ViewPart } from "./ViewPart";

/** The two triangles of each piece, in the order in which its corners were added. */
const triangles: number[] = [];

/** Any number of four-cornered pieces. A triangle is a piece with two equal corners. */
export class Quads extends ViewPart implements DefaultBatchableMeshElement {
	readonly packAsQuad = false;
	readonly indexOffset = 0;
	readonly attributeOffset = 0;
	/** In the view's space, y down: x and y of each corner. */
	readonly positions: number[] = [];
	/** In the texture, 0 to 1. */
	readonly uvs: number[] = [];
	/** So many pieces have their place in the buffers; those without use have no size. */
	private room = 0;

	get attributeSize(): number {
		return this.room * 4;
	}

	get indexSize(): number {
		return this.room * 6;
	}

	get indices(): number[] {
		return triangles;
	}

	clear(): void {
		this.positions.length = 0;
		this.uvs.length = 0;
	}

	/** Whether another place in the buffers is needed. A text that changes a little keeps its own. */
	settle(): boolean {
		const count = this.positions.length / 8;
		const fits = count <= this.room && count >= this.room / 4;
		if (!fits) this.room = this.room === 0 ? count : count + 4;
		while (this.positions.length < this.room * 8) this.positions.push(0);
		while (this.uvs.length < this.room * 8) this.uvs.push(0);
		while (triangles.length < this.room * 6) {
			const corner = (triangles.length / 6) * 4;
			triangles.push(corner, corner + 1, corner + 2, corner, corner + 2, corner + 3);
		}
		return !fits;
	}
}
