import type { ISDKPrivacyPolicy } from "../../Base/parts";
import { NativePrivacyPolicy } from "../Common/NativePrivacyPolicy";

/** Opens legal pages, such as the privacy policy. Each method calls the host app's method with the same name. */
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
