import type { Painter } from "../Painter";
import { stored } from "../Prefab/stored";
import type { SizeOwner } from "../Scene/NodeBody";
import { localBox } from "../Scene/Space";
import { Visual } from "../Scene/Visual";
import type { Font } from "./Font";
import { layOutText } from "./layOutText";
import { paintText } from "./paintText";
import type { Outline, TextAlign, TextBlock, TextRun, TextStyle } from "./TextBlock";

/**
 * How a text and the size of its node are fitted to each other:
 * - free: the node becomes as large as the text.
 * - wrap: the node keeps its width and becomes as high as the wrapped text.
 * - shrink: the node keeps its size. The text wraps, and its letters become smaller if the text does not fit.
 */
export type TextFit = "free" | "wrap" | "shrink";

/** Font size at which `shrink` stops making the letters smaller. */
const MIN_FONT_SIZE = 8;

/**
 * Base class of `Label` and `RichText`. Measures a changed text only when the size of the node is read or the text is
 * painted.
 */
export abstract class TextView extends Visual implements SizeOwner {
	private shownText = "";
	private ownFont: Font | null = null;
	private size = 28;
	private bold = false;
	private stroke: Outline | null = null;
	private side: TextAlign = "center";
	private fitting: TextFit = "free";

	private block: TextBlock | null = null;
	/** Node size for which `block` was calculated. */
	private blockFor = { width: 0, height: 0 };
	private isMeasuring = false;

	@stored
	get text(): string {
		return this.shownText;
	}

	set text(value: string) {
		if (value === this.shownText) return;
		this.shownText = value;
		this.remeasure();
	}

	@stored
	get font(): Font | null {
		return this.ownFont;
	}

	set font(value: Font | null) {
		this.ownFont = value;
		this.remeasure();
	}

	@stored
	get fontSize(): number {
		return this.size;
	}

	set fontSize(value: number) {
		this.size = value;
		this.remeasure();
	}

	@stored
	get isBold(): boolean {
		return this.bold;
	}

	set isBold(value: boolean) {
		this.bold = value;
		this.remeasure();
	}

	@stored
	get outline(): Outline | null {
		return this.stroke;
	}

	set outline(value: Outline | null) {
		this.stroke = value;
		this.remeasure();
	}

	@stored
	get align(): TextAlign {
		return this.side;
	}

	set align(value: TextAlign) {
		this.side = value;
		this.redraw();
	}

	@stored
	get fit(): TextFit {
		return this.fitting;
	}

	set fit(value: TextFit) {
		this.fitting = value;
		this.remeasure();
	}

	/**
	 * Lets this component decide the size of its node. The game replaces this method to give a default font to texts
	 * without a font.
	 */
	override onLoad(): void {
		this.node.sizeOwner = this;
	}

	updateSize(): void {
		if (this.isMeasuring) return;
		if (!this.isValid) {
			this.node.sizeOwner = null;
			return;
		}

		this.isMeasuring = true;
		const { node, fit, blockFor } = this;
		const { width, height } = node;
		const isSameBox = fit === "free" || (width === blockFor.width && height === blockFor.height);
		if (!this.block || !isSameBox) this.block = this.layOut(width, height);
		if (fit === "free") node.setSize(this.block.width, this.block.height);
		if (fit === "wrap") node.setSize(width, this.block.height);
		this.blockFor = { width, height: fit === "wrap" ? this.block.height : height };
		this.isMeasuring = false;
	}

	override paint(painter: Painter): void {
		this.updateSize();
		if (this.block) paintText(painter, this.block, localBox(this.node), this.align);
	}

	/** Returns the text with its styles. Font sizes are multiplied by `scale`. */
	protected abstract runs(scale: number): TextRun[];

	protected styleFor(scale: number): TextStyle {
		const { font, fontSize, isBold, outline } = this;
		return { font, size: fontSize * scale, isBold, isUnderlined: false, color: null, outline };
	}

	protected remeasure(): void {
		this.block = null;
		if (this.node) this.node.sizeOwner = this;
		this.redraw();
	}

	private layOut(width: number, height: number): TextBlock {
		if (this.fit === "free") return layOutText(this.runs(1));
		if (this.fit === "wrap") return layOutText(this.runs(1), width);

		for (let size = this.fontSize; ; size--) {
			const block = layOutText(this.runs(size / this.fontSize), width);
			const fits = block.width <= width && (block.height <= height || block.lines.length === 1);
			if (fits || size <= MIN_FONT_SIZE) return block;
		}
	}
}
