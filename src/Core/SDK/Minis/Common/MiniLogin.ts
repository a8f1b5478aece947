import { engine } from "@/Engine/Running";
import type { ISDKLogin } from "../../Base/parts";
import type { SDKLoginInfo, SDKSystemInfo, SDKUserInfo } from "../../Base/records";
import { SDKHelper } from "../../Helper/SDKHelper";

/** Login for mini-game platforms that the game has no special code for. Always succeeds. */
export class MiniLogin implements ISDKLogin {
	readonly DeviceId = "";

	async Login(): Promise<SDKLoginInfo> {
		engine.platform.console.error("小游戏环境登入");
		return SDKHelper.DefaultLoginInfo(true);
	}

	async UserInfo(_button?: object, _skipsAuthorisation?: boolean): Promise<SDKUserInfo> {
		return SDKHelper.DefaultUserInfo();
	}

	async SystemInfo(): Promise<SDKSystemInfo | null> {
		return null;
	}
}
