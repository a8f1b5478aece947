import type { ISDKPrivacyPolicy } from "../../Base/parts";
import { NativePrivacyPolicy } from "../Common/NativePrivacyPolicy";

/**
 * Opens the publisher's legal pages through the host app. The host app has a method with the same name for each page.
 */
export abstract class ABS_HostPrivacyPolicy extends NativePrivacyPolicy {
	protected abstract Open(page: keyof ISDKPrivacyPolicy): void;

	override OpenUserProtocol(): void {
		this.Open("OpenUserProtocol");
	}

	override OpenPrivacyProtocol(): void {
		this.Open("OpenPrivacyProtocol");
	}

	override OpenIdentifyProtocol(): void {
		this.Open("OpenIdentifyProtocol");
	}
}
