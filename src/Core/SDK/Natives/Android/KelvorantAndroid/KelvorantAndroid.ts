import type { AdSettings } from "../../../Base/SDKSettings";
import { AndroidSDK } from "../Common/AndroidSDK";

/** Android SDK for the publisher Kelvorant. */
export class KelvorantAndroid extends AndroidSDK {
	protected override get AdSetting(): AdSettings | undefined {
		return this.Config?.Android?.Kelvorant;
	}
}
