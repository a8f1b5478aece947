/*
 * Default full-screen ad slot: it creates no ad and reports each requested ad as watched.
 */
import type { AdPositionData } from "../../Base/VideoAd";
import { warnMissing } from "../../Helper/warnMissing";
import { ABS_NativeFullScreenVideoAD } from "../ABS/ABS_NativeFullScreenVideoAD";
import { reportAdWatched } from "./reportAdWatched";

export class NativeFullScreenVideoAD extends ABS_NativeFullScreenVideoAD {
	protected override Bridge_CreatAd(_adUnitId: string): void {
		warnMissing("原生环境创建全屏广告方法");
	}

	protected override Bridge_ShowAd(_data: AdPositionData, eventNames: string): void {
		// Begin, finish and close are emitted within this call, so the listeners must already be
		// registered.
		reportAdWatched(eventNames);
		warnMissing("原生环境播放全屏广告方法");
	}
}
