import type { Batch, Batcher, Matrix, Texture } from "pixi.js";
import type { NodeView } from "./NodeView";

/** Part of a view with a single texture and colour. The renderer's batcher requires most of these fields. */
export abstract class ViewPart {
	/** Colour as 0xbbggrr. Null means the colour of the node. */
	ownTint: number | null = null;

	readonly transform: Matrix;
	readonly batcherName = "default";
	readonly topology = "triangle-list";
	readonly roundPixels = 0;
	_textureId = 0;
	_attributeStart = 0;
	_indexStart = 0;
	_batcher!: Batcher;
	_batch!: Batch;

	constructor(
		private readonly view: NodeView,
		public texture: Texture,
	) {
		this.transform = view.groupTransform;
	}

	get blendMode() {
		return this.view.groupBlendMode;
	}

	get color(): number {
		return (this.view.groupColorAlpha & 0xff000000) | (this.ownTint ?? this.view.nodeTint);
	}
}
