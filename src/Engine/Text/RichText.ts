import type { Atlas } from "../Pictures/Atlas";
import { stored } from "../Prefab/stored";
import { parseRichText } from "./parseRichText";
import type { TextRun } from "./TextBlock";
import { TextView } from "./TextView";

/** Shows text with different styles and pictures. See `parseRichText` for the tags in the text. */
export class RichText extends TextView {
	private pictures: Atlas | null = null;
	/**
	 * Font size for pictures: a picture is as high as a line of text in this size. 0 means the size of the surrounding
	 * text.
	 */
	@stored pictureSize = 0;

	/** Atlas with the pictures that the text names in `<img>` tags. */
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
