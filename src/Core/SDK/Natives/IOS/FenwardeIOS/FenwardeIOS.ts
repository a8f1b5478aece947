import type { AdSettings } from "../../../Base/SDKSettings";
import { IOSSDK } from "../Common/IOSSDK";

/** The iOS app in the hands of Fenwarde. No build is for them. */
export class FenwardeIOS extends IOSSDK {
	protected override get AdSetting(): AdSettings | undefined {
		return this.Config?.IOS?.Fenwarde;
	}
}
