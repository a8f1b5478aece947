import { engine } from "@/Engine/Running";
import type { AdPositionData, PlatformVideoAd } from "../../Base/VideoAd";
import { type AdHandler, adKeptIn } from "../../Helper/adKeptIn";
import { ABS_WebVideoAD } from "../ABS/ABS_WebVideoAD";

/** Shows nothing: the ad has begun, finished and closed before `ShowAd` returns, so its reward comes at once. */
export class WebVideoAD extends ABS_WebVideoAD {
	mBeginEvent: AdHandler = null;
	mFinishEvent: AdHandler = null;
	mCloseEvent: AdHandler = null;
	mClickEvent: AdHandler = null;

	protected override InnerCreatAd(_adUnitId: string): PlatformVideoAd {
		return adKeptIn(this, {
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
