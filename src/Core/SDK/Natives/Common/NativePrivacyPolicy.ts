import type { ISDKPrivacyPolicy } from "../../Base/parts";
import { warnMissing } from "../../Helper/warnMissing";
import { ABS_NativePart } from "../ABS/ABS_NativePart";

export class NativePrivacyPolicy extends ABS_NativePart implements ISDKPrivacyPolicy {
	/** Logs a warning. Keep the unusual character U+2F64, because people search the logs for exactly this text. */
	OpenUserProtocol(): void {
		warnMissing("原生环境打开\u2f64户协议");
	}

	OpenPrivacyProtocol(): void {
		warnMissing("原生环境打开隐私协议");
	}

	OpenIdentifyProtocol(): void {
		warnMissing("原生环境打开实名认证协议");
	}
}
