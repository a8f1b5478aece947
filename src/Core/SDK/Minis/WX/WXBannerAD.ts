import { ABS_ScriptedBannerAD } from "../ABS/ABS_ScriptedBannerAD";
import type { BannerStyle } from "../ABS/MiniGameApi";
import { type WXApi, wx } from "./WXApi";

const USUAL_HEIGHT = 80;

/** Banners of the WX platform, as wide as the window. */
export class WXBannerAD extends ABS_ScriptedBannerAD {
	protected override get Api(): WXApi {
		return wx();
	}

	protected override styleIn(windowWidth: number, windowHeight: number): BannerStyle {
		return { left: 0, top: windowHeight - USUAL_HEIGHT, width: windowWidth };
	}
}
