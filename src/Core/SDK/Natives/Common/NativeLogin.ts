/*
 * Default login part that needs no host app. It logs a warning for each request and returns
 * default data.
 */
import type { SDKSystemInfo, SDKUserInfo } from "../../Base/records";
import { SDKHelper } from "../../Helper/SDKHelper";
import { warnMissing } from "../../Helper/warnMissing";
import { ABS_NativeLogin } from "../ABS/ABS_NativeLogin";

export class NativeLogin extends ABS_NativeLogin {
	protected override Bridge_Login(_replyName: string): void {
		warnMissing("原生环境登入");
	}

	override async UserInfo(): Promise<SDKUserInfo> {
		warnMissing("原生环境获取用户信息");
		// Callers get a complete record here, because the return type, unlike that of
		// `SystemInfo`, does not allow null.
		return SDKHelper.DefaultUserInfo();
	}

	override async SystemInfo(): Promise<SDKSystemInfo | null> {
		warnMissing("原生环境获取系统信息");
		return null;
	}
}
