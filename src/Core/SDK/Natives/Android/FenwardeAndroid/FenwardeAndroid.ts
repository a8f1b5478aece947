import type { AdSettings } from "../../../Base/SDKSettings";
import { AndroidSDK } from "../Common/AndroidSDK";

/** The Android app in the hands of Fenwarde. No build is for them. */
export class FenwardeAndroid extends AndroidSDK {
	protected override get AdSetting(): AdSettings | undefined {
		return this.Config?.Android?.Fenwarde;
	}
}
