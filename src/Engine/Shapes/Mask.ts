import type { Painter } from "../Painter";
import { stored } from "../Prefab/stored";
import { localBox } from "../Scene/Space";
import { Surface } from "./Surface";

/**
 * Hides a part of its node and of the descendants. The border between the hidden and the visible part is the node's
 * box, or the shapes that code has drawn on the mask.
 */
export class Mask extends Surface {
	static isSingle = true;

	private cutsByShapes = false;
	private cutsInside = false;

	/**
	 * True if the border of the mask is given by the shapes that are drawn on the mask. False if the border is the node's
	 * box.
	 */
	@stored
	get byShapes(): boolean {
		return this.cutsByShapes;
	}

	set byShapes(value: boolean) {
		this.cutsByShapes = value;
		this.redraw();
		this.updateTouchArea();
	}

	/** True if the mask hides everything inside its border. False if the mask hides everything outside its border. */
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
