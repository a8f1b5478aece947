import type { Painter } from "../Painter";
import { Surface } from "./Surface";

/** Lines and filled shapes, drawn by code. Several components may draw on one. */
export class Shapes extends Surface {
	override paint(painter: Painter): void {
		for (const shape of this.shapes) painter.shape(shape);
	}
}
