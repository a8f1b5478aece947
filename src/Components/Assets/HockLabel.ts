import type { Font } from "@/Engine/Text/Font";
import { TextView } from "@/Engine/Text/TextView";

/** Gives the font to every text that loads without one. The first font stays for the whole run. */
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
