import type { AdSettings } from "../../../Base/SDKSettings";
import { IOSSDK } from "../Common/IOSSDK";

/** iOS SDK for the publisher Fenwarde. No build uses this SDK. */
export class FenwardeIOS extends IOSSDK {
	protected override get AdSetting(): AdSettings | undefined {
		return this.Config?.IOS?.Fenwarde;
	}
}
