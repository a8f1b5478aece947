import type { TextRun } from "./TextBlock";
import { TextView } from "./TextView";

/** Shows plain text in the colour of its node. */
export class Label extends TextView {
	protected override runs(scale: number): TextRun[] {
		return [{ content: this.text, style: this.styleFor(scale) }];
	}
}
