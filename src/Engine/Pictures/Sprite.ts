import type { Painter } from "../Painter";
import { stored } from "../Prefab/stored";
import { localBox } from "../Scene/Space";
import { Visual } from "../Scene/Visual";
import type { Picture } from "./Picture";
import { type Part, piecesOf } from "./piecesOf";

export type Material = "sprite-normal" | "sprite-gray";

export type FillStart = "left" | "right" | "top" | "bottom";

/** Component that shows a picture, stretched to the size of the component's node. */
export class Sprite extends Visual {
	private shownPicture: Picture | null = null;
	private shownMaterial: Material = "sprite-normal";
	private slices = false;
	private fillPart = 1;
	private fillSide: FillStart = "left";
	private copiesPictureSize = false;

	/** Picture that is shown. Null shows nothing. */
	@stored
	get picture(): Picture | null {
		return this.shownPicture;
	}

	set picture(value: Picture | null) {
		if (value === this.shownPicture) return;
		this.shownPicture = value;
		this.updateNodeSize();
		this.redraw();
	}

	/** True if the borders of the picture keep their width when the picture is stretched. */
	@stored
	get isSliced(): boolean {
		return this.slices;
	}

	set isSliced(value: boolean) {
		this.slices = value;
		this.redraw();
	}

	/** Visible part of the sprite, from 0 (nothing) to 1 (all). NaN and infinite values count as 0. */
	@stored
	get fill(): number {
		return this.fillPart;
	}

	set fill(value: number) {
		const part = Number.isFinite(value) ? Math.max(0, Math.min(1, value)) : 0;
		if (part === this.fillPart) return;
		this.fillPart = part;
		this.redraw();
	}

	@stored
	get fillStart(): FillStart {
		return this.fillSide;
	}

	set fillStart(value: FillStart) {
		this.fillSide = value;
		this.redraw();
	}

	@stored
	get material(): Material {
		return this.shownMaterial;
	}

	set material(value: Material) {
		if (value === this.shownMaterial) return;
		this.shownMaterial = value;
		this.redraw();
	}

	/** True if the node takes the size of each new picture. Otherwise the node keeps its own size. */
	@stored
	get takesPictureSize(): boolean {
		return this.copiesPictureSize;
	}

	set takesPictureSize(value: boolean) {
		this.copiesPictureSize = value;
		this.updateNodeSize();
	}

	override paint(painter: Painter): void {
		const { picture, isSliced } = this;
		if (!picture) return;

		const [shownX, shownY] = this.shownParts();
		const pieces = piecesOf(picture, localBox(this.node), { isSliced, shownX, shownY });
		painter.picture(picture, pieces, { isGray: this.material === "sprite-gray" });
	}

	private shownParts(): [x: Part, y: Part] {
		const { fill, fillStart } = this;
		const part: Part = fillStart === "left" || fillStart === "top" ? [0, fill] : [1 - fill, 1];
		return fillStart === "left" || fillStart === "right" ? [part, [0, 1]] : [[0, 1], part];
	}

	private updateNodeSize(): void {
		if (this.copiesPictureSize && this.shownPicture) {
			this.node?.setSize(this.shownPicture.width, this.shownPicture.height);
		}
	}
}
