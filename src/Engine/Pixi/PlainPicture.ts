import type { DefaultBatchableQuadElement } from "pixi.js";
import { ViewPart } from "./ViewPart";

/** A whole picture in an upright box: by far the most common thing to draw, and the quickest. */
export class PlainPicture extends ViewPart implements DefaultBatchableQuadElement {
	readonly packAsQuad = true;
	readonly attributeSize = 4;
	readonly indexSize = 6;
	/** In the view's space, y down. */
	readonly bounds = { minX: 0, minY: 0, maxX: 0, maxY: 0 };
}
