/*
 * Opens a policy page by calling the Java method that shares its name with the `ISDKPrivacyPolicy`
 * member.
 */
import type { ISDKPrivacyPolicy } from "../../../Base/parts";
import { ABS_HostPrivacyPolicy } from "../../ABS/ABS_HostPrivacyPolicy";
import { JNI } from "./JNI";

export class AndroidPrivacyPolicy extends ABS_HostPrivacyPolicy {
	protected override Open(page: keyof ISDKPrivacyPolicy): void {
		this.CallHost(page, JNI.noArguments);
	}
}
