import type { AdSettings } from "../../../Base/SDKSettings";
import { AndroidSDK } from "../Common/AndroidSDK";

/** Android SDK for the publisher Fenwarde. No build uses this SDK. */
export class FenwardeAndroid extends AndroidSDK {
	protected override get AdSetting(): AdSettings | undefined {
		return this.Config?.Android?.Fenwarde;
	}
}
