import type { Font } from "@/Engine/Text/Font";
import { TextView } from "@/Engine/Text/TextView";

/** Sets the font for all texts that load without a font. Only the first `HockLabel` has an effect. */
export class HockLabel {
	private static sIsOverWrite = false;

	constructor(font: Font) {
		if (HockLabel.sIsOverWrite) return;

		HockLabel.sIsOverWrite = true;
		const { onLoad } = TextView.prototype;
		TextView.prototype.onLoad = function (this: TextView) {
			this.font ??= font;
			onLoad.call(this);
		};
	}
}
