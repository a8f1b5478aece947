import { ABS_ScriptedBannerAD } from "../ABS/ABS_ScriptedBannerAD";
import type { BannerStyle } from "../ABS/MiniGameApi";
import { type QVApi, qv } from "./QVApi";

/** Banners of the Pemrick platform, at the lower edge of the window. Assumes 16:9 until the real height is known. */
export class QVBannerAD extends ABS_ScriptedBannerAD {
	protected override get Api(): QVApi {
		return qv();
	}

	protected override styleIn(windowWidth: number, windowHeight: number): BannerStyle {
		const width = windowWidth * 0.8;
		return { left: (windowWidth - width) / 2, top: windowHeight - (width / 16) * 9, width };
	}
}
