import type { Painter } from "../Painter";
import { stored } from "../Prefab/stored";
import { localBox } from "../Scene/Space";
import { Surface } from "./Surface";

/** Cuts off what its node and all below show outside the node's box, or outside the shapes that were filled on it. */
export class Mask extends Surface {
	static isSingle = true;

	private cutsByShapes = false;
	private cutsInside = false;

	/** The shapes cut, not the node's box. */
	@stored
	get byShapes(): boolean {
		return this.cutsByShapes;
	}

	set byShapes(value: boolean) {
		this.cutsByShapes = value;
		this.redraw();
		this.follow();
	}

	/** Everything shows only outside. */
	@stored
	get isInverted(): boolean {
		return this.cutsInside;
	}

	set isInverted(value: boolean) {
		this.cutsInside = value;
		this.redraw();
		this.follow();
	}

	override onEnable(): void {
		this.follow();
	}

	override onDisable(): void {
		this.follow();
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

	/** What is not seen cannot be tapped; holes of another form than the box let touches pass. */
	private follow(): void {
		if (this.node) this.node.clipsTouches = this.isRunning && !this.byShapes && !this.isInverted;
	}
}
