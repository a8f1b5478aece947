import type { AdSettings } from "../../../Base/SDKSettings";
import { AndroidSDK } from "../Common/AndroidSDK";

/** The Android app that Kelvorant publishes. */
export class KelvorantAndroid extends AndroidSDK {
	protected override get AdSetting(): AdSettings | undefined {
		return this.Config?.Android?.Kelvorant;
	}
}
