/*
 * Sends reward ad requests to the iOS host app, in place of the parent's methods, which show no
 * ad.
 */
import type { AdPositionData } from "../../../Base/VideoAd";
import { NativeRewardVideoAD } from "../../Common/NativeRewardVideoAD";
import { NativeHelper } from "../../NativeHelper";

export class IOSRewardVideoAD extends NativeRewardVideoAD {
	protected override Bridge_CreatAd(adUnitId: string): void {
		NativeHelper.BridgeCallStaticMethod(this.mPackageName, "CreateRewardVideoAd:", adUnitId);
	}

	protected override Bridge_ShowAd(data: AdPositionData, eventNames: string): void {
		// The order must fit the selector: event names for the first colon, ad data for
		// `andData:`.
		const texts = [eventNames, JSON.stringify(data)];
		NativeHelper.BridgeCallStaticMethod(this.mPackageName, "ShowRewardVideoAd:andData:", ...texts);
	}
}
