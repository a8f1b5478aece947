import type { Painter } from "../Painter";
import { stored } from "../Prefab/stored";
import { localBox } from "../Scene/Space";
import { Surface } from "./Surface";

/**
 * Hides the parts of its node and the descendants that are outside the node's box. `byShapes` and `isInverted` can
 * change the hidden area.
 */
export class Mask extends Surface {
	static isSingle = true;

	private cutsByShapes = false;
	private cutsInside = false;

	/** True if the shapes that code has drawn on the mask replace the node's box. */
	@stored
	get byShapes(): boolean {
		return this.cutsByShapes;
	}

	set byShapes(value: boolean) {
		this.cutsByShapes = value;
		this.redraw();
		this.updateTouchArea();
	}

	/** True if the mask hides everything inside the box or shapes, and shows everything outside. */
	@stored
	get isInverted(): boolean {
		return this.cutsInside;
	}

	set isInverted(value: boolean) {
		this.cutsInside = value;
		this.redraw();
		this.updateTouchArea();
	}

	override onEnable(): void {
		this.updateTouchArea();
	}

	override onDisable(): void {
		this.updateTouchArea();
	}

	override paint(painter: Painter): void {
		if (this.byShapes) {
			for (const shape of this.shapes) painter.shape(shape);
			return;
		}
		const { x, y, width, height } = localBox(this.node);
		const points = [
			{ x, y },
			{ x: x + width, y },
			{ x: x + width, y: y + height },
			{ x, y: y + height },
		];
		painter.shape({ paths: [{ points, isClosed: true }], color: 0 });
	}

	/** Prevents touches on hidden descendants. Inverted masks and masks with `byShapes` do not limit touches. */
	private updateTouchArea(): void {
		if (this.node) this.node.clipsTouches = this.isRunning && !this.byShapes && !this.isInverted;
	}
}
