import type { Painter } from "../Painter";
import { Surface } from "./Surface";

/** Shows the lines and filled shapes that code draws with the methods of `Surface`. */
export class Shapes extends Surface {
	override paint(painter: Painter): void {
		for (const shape of this.shapes) painter.shape(shape);
	}
}
