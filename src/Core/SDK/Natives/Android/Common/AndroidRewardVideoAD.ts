/*
 * Sends reward ad requests to static Java methods of the Android host app, in place of the
 * parent's methods, which show no ad.
 */
import type { AdPositionData } from "../../../Base/VideoAd";
import { NativeRewardVideoAD } from "../../Common/NativeRewardVideoAD";
import { NativeHelper } from "../../NativeHelper";
import { JNI } from "./JNI";

export class AndroidRewardVideoAD extends NativeRewardVideoAD {
	protected override Bridge_CreatAd(adUnitId: string): void {
		NativeHelper.BridgeCallStaticMethod(this.mPackageName, "CreateRewardVideoAd", JNI.oneText, adUnitId);
	}

	protected override Bridge_ShowAd(data: AdPositionData, eventNames: string): void {
		// The order counts: event names first, then the ad data, both as JSON texts.
		const texts = [eventNames, JSON.stringify(data)];
		NativeHelper.BridgeCallStaticMethod(this.mPackageName, "ShowRewardVideoAd", JNI.twoTexts, ...texts);
	}
}
