import type { AdSettings } from "../../../Base/SDKSettings";
import { IOSSDK } from "../Common/IOSSDK";

/** The iOS app that Kelvorant publishes. */
export class KelvorantIOS extends IOSSDK {
	protected override get AdSetting(): AdSettings | undefined {
		return this.Config?.IOS?.Kelvorant;
	}
}
