import type { AdSettings } from "../../../Base/SDKSettings";
import { IOSSDK } from "../Common/IOSSDK";

/** iOS SDK for the publisher Kelvorant. */
export class KelvorantIOS extends IOSSDK {
	protected override get AdSetting(): AdSettings | undefined {
		return this.Config?.IOS?.Kelvorant;
	}
}
