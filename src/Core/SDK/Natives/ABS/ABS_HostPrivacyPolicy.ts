import type { ISDKPrivacyPolicy } from "../../Base/parts";
import { NativePrivacyPolicy } from "../Common/NativePrivacyPolicy";

/** Opens legal pages, such as the privacy policy, through the host app. */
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
