import type { Atlas } from "../Pictures/Atlas";
import { stored } from "../Prefab/stored";
import { parseRichText } from "./parseRichText";
import type { TextRun } from "./TextBlock";
import { TextView } from "./TextView";

/** Text with marks for colour, outline, size, weight, lines and pictures; see `parseRichText`. */
export class RichText extends TextView {
	private pictures: Atlas | null = null;
	/** How high the pictures are; 0: as high as the text beside them. */
	@stored pictureSize = 0;

	/** Where the pictures among the text are found by name. */
	@stored
	get atlas(): Atlas | null {
		return this.pictures;
	}

	set atlas(value: Atlas | null) {
		this.pictures = value;
		this.remeasure();
	}

	protected override runs(scale: number): TextRun[] {
		const { text, atlas, pictureSize } = this;
		return parseRichText(text, { style: this.styleFor(scale), scale, atlas, pictureSize });
	}
}
