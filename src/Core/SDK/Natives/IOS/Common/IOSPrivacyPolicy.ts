/*
 * Opens a policy page through the host app's method of the same name, which takes no argument.
 */
import type { ISDKPrivacyPolicy } from "../../../Base/parts";
import { ABS_HostPrivacyPolicy } from "../../ABS/ABS_HostPrivacyPolicy";

export class IOSPrivacyPolicy extends ABS_HostPrivacyPolicy {
	protected override Open(page: keyof ISDKPrivacyPolicy): void {
		this.CallHost(page);
	}
}
