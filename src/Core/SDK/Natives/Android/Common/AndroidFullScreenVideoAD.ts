/*
 * Sends full-screen ad requests to static Java methods of the Android host app, in place of the
 * parent's methods, which show no ad.
 */
import type { AdPositionData } from "../../../Base/VideoAd";
import { NativeFullScreenVideoAD } from "../../Common/NativeFullScreenVideoAD";
import { NativeHelper } from "../../NativeHelper";
import { JNI } from "./JNI";

export class AndroidFullScreenVideoAD extends NativeFullScreenVideoAD {
	protected override Bridge_CreatAd(adUnitId: string): void {
		NativeHelper.BridgeCallStaticMethod(this.mPackageName, "CreateFullScreenVideoAd", JNI.oneText, adUnitId);
	}

	protected override Bridge_ShowAd(data: AdPositionData, eventNames: string): void {
		// The order counts: event names first, then the ad data, both as JSON texts.
		const texts = [eventNames, JSON.stringify(data)];
		NativeHelper.BridgeCallStaticMethod(this.mPackageName, "ShowFullScreenVideoAd", JNI.twoTexts, ...texts);
	}
}
