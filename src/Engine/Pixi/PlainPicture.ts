import type { DefaultBatchableQuadElement } from "pixi.js";
import { ViewPart } from "./ViewPart";

/** Part of a view that shows one whole picture in a rectangle. Faster to draw than `Quads`. */
export class PlainPicture extends ViewPart implements DefaultBatchableQuadElement {
	readonly packAsQuad = true;
	readonly attributeSize = 4;
	readonly indexSize = 6;
	/** Rectangle in the view's coordinates. The y axis points down. */
	readonly bounds = { minX: 0, minY: 0, maxX: 0, maxY: 0 };
}
