/*
 * Default reward ad slot: it creates no ad and reports each requested ad as watched.
 */
import type { AdPositionData } from "../../Base/VideoAd";
import { warnMissing } from "../../Helper/warnMissing";
import { ABS_NativeRewardVideoAD } from "../ABS/ABS_NativeRewardVideoAD";
import { reportAdWatched } from "./reportAdWatched";

export class NativeRewardVideoAD extends ABS_NativeRewardVideoAD {
	protected override Bridge_CreatAd(_adUnitId: string): void {
		warnMissing("原生环境创建激励广告方法");
	}

	protected override Bridge_ShowAd(_data: AdPositionData, eventNames: string): void {
		// `eventNames` must be valid JSON, because it is parsed to find the events to emit.
		reportAdWatched(eventNames);
		warnMissing("原生环境播放激励广告方法");
	}
}
