import { engine } from "@/Engine/Running";
import type { SDKSystemInfo, SDKUserInfo } from "../../../Base/records";
import { warnMissing } from "../../../Helper/warnMissing";
import { NativeLogin } from "../../Common/NativeLogin";
import { JNI } from "./JNI";

export class AndroidLogin extends NativeLogin {
	protected override Bridge_Login(replyName: string): void {
		engine.platform.console.warn("Android环境登入");
		this.CallHost("Login", JNI.oneText, replyName);
	}

	/**
	 * Returns the player's data from the host app. Must not be `async`, because `SDK.GetUserInfo` catches no rejected
	 * promises.
	 */
	override UserInfo(): Promise<SDKUserInfo> {
		return Promise.resolve(JSON.parse(this.CallHost("GetUserInfo", JNI.returnsText) as string));
	}

	override async SystemInfo(): Promise<SDKSystemInfo | null> {
		warnMissing("Android环境获取系统信息");
		return null;
	}
}
