import { engine } from "@/Engine/Running";
import type { ISDKLogin } from "../../Base/parts";
import type { SDKLoginInfo, SDKSystemInfo, SDKUserInfo } from "../../Base/records";
import { SDKHelper } from "../../Helper/SDKHelper";

/** Login in a web page. Always succeeds, because a web page has no accounts. */
export class WebLogin implements ISDKLogin {
	readonly DeviceId = "";

	async Login(): Promise<SDKLoginInfo> {
		engine.platform.console.error("Web平台登入");
		return SDKHelper.DefaultLoginInfo(true);
	}

	async UserInfo(): Promise<SDKUserInfo> {
		return SDKHelper.DefaultUserInfo();
	}

	async SystemInfo(): Promise<SDKSystemInfo | null> {
		return null;
	}
}
