import { engine } from "@/Engine/Running";
import type { AdPositionData, PlatformVideoAd } from "../../Base/VideoAd";
import { type AdHandler, adWithHandlersIn } from "../../Helper/adWithHandlersIn";
import { ABS_WebVideoAD } from "../ABS/ABS_WebVideoAD";

/** Ad slot that shows no ad. Immediately reports the ad as watched, so that the player gets the reward. */
export class WebVideoAD extends ABS_WebVideoAD {
	mBeginEvent: AdHandler = null;
	mFinishEvent: AdHandler = null;
	mCloseEvent: AdHandler = null;
	mClickEvent: AdHandler = null;

	protected override InnerCreatAd(_adUnitId: string): PlatformVideoAd {
		return adWithHandlersIn(this, {
			Begin: "mBeginEvent",
			Finish: "mFinishEvent",
			Close: "mCloseEvent",
			Click: "mClickEvent",
		});
	}

	protected override InnerShowAd(_data: AdPositionData): void {
		engine.platform.console.warn(`--------${this.VideoType}显示`);
		this.mBeginEvent?.();
		this.mFinishEvent?.();
		this.mCloseEvent?.();
	}
}
