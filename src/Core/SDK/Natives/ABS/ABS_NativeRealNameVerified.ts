import { engine } from "@/Engine/Running";
import type { ISDKRealNameVerified } from "../../Base/parts";
import type { SDKRealNameInfo } from "../../Base/records";
import { SDKHelper } from "../../Helper/SDKHelper";
import { NativeHelper, NativeToTessenEvent } from "../NativeHelper";
import { ABS_NativePart } from "./ABS_NativePart";

interface RealNameReply {
	isRealName: boolean;
	isAdult: boolean;
}

/** Asks the host app whether the player has proved their real name and is an adult. */
export abstract class ABS_NativeRealNameVerified extends ABS_NativePart implements ISDKRealNameVerified {
	protected abstract Bridge_CheckRealName(replyName: string): void;

	/** Returns the host app's answer. Both values are false after an error. */
	async CheckRealName(): Promise<SDKRealNameInfo> {
		const { eCheckRealName } = NativeToTessenEvent;
		try {
			const text = await NativeHelper.WaitReply(eCheckRealName, () => this.Bridge_CheckRealName(eCheckRealName));
			const reply = NativeHelper.ReadReply<RealNameReply>(eCheckRealName, text);
			return { IsRealName: reply?.isRealName === true, IsAdult: reply?.isAdult === true };
		} catch (error) {
			engine.platform.console.error("原生SDK检测实名认证错误", error);
			return SDKHelper.DefaultRealName(false);
		}
	}
}
