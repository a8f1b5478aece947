import type { Painter } from "../Painter";
import { Surface } from "./Surface";

/** Shows lines and filled shapes that code has drawn. Several components can draw on the same `Shapes` component. */
export class Shapes extends Surface {
	override paint(painter: Painter): void {
		for (const shape of this.shapes) painter.shape(shape);
	}
}
