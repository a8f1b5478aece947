import type { Painter } from "../Painter";
import { stored } from "../Prefab/stored";
import { localBox } from "../Scene/Space";
import { Surface } from "./Surface";

/**
 * Shows its node and the descendants only inside the node's box. Code can draw shapes that replace the box, see
 * `byShapes`.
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
