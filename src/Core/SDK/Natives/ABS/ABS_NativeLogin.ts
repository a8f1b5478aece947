import { engine } from "@/Engine/Running";
import type { ISDKLogin } from "../../Base/parts";
import type { SDKLoginInfo, SDKSystemInfo, SDKUserInfo } from "../../Base/records";
import { SDKHelper } from "../../Helper/SDKHelper";
import { NativeHelper, NativeToTessenEvent } from "../NativeHelper";
import { ABS_NativePart } from "./ABS_NativePart";

interface LoginReply {
	result: boolean;
	openId: string;
	deviceId: string | null;
}

/** Login in a native app. The host app tells the game which player has logged in. */
export abstract class ABS_NativeLogin extends ABS_NativePart implements ISDKLogin {
	private mDeviceId = "";

	protected abstract Bridge_Login(replyName: string): void;
	abstract UserInfo(): Promise<SDKUserInfo>;
	abstract SystemInfo(): Promise<SDKSystemInfo | null>;

	/** Device id from the latest login. Empty if the host app has not sent a device id. */
	get DeviceId(): string {
		return this.mDeviceId;
	}

	/** Asks the host app to log in. `IsSuccess` is true only if the host app has confirmed the login. */
	async Login(): Promise<SDKLoginInfo> {
		const info = SDKHelper.DefaultLoginInfo(false);
		const { eLogin } = NativeToTessenEvent;
		try {
			const text = await NativeHelper.WaitReply(eLogin, () => this.Bridge_Login(eLogin));
			const reply = NativeHelper.ReadReply<LoginReply>(eLogin, text);
			if (!reply) return info;

			info.IsSuccess = reply.result === true;
			info.Code = reply.openId ?? "";
			this.mDeviceId = reply.deviceId ?? "";
		} catch (error) {
			engine.platform.console.error("原生SDK登入错误", error);
		}
		return info;
	}
}
