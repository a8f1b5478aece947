/*
 * Passes the game's exit request to the iOS host app. For audio interruptions it only logs a
 * warning.
 */
import { warnMissing } from "../../../Helper/warnMissing";
import { ABS_HostEvent } from "../../ABS/ABS_HostEvent";
import { NativeHelper } from "../../NativeHelper";

export class IOSEvent extends ABS_HostEvent {
	protected override Bridge_RegisterExit(replyName: string): void {
		// The colon is part of the Objective-C selector and stands for one argument.
		NativeHelper.BridgeCallStaticMethod(this.mPackageName, "RegisterExitEvent:", replyName);
	}

	override OnAudioInterruptionBegin(): void {
		warnMissing("IOS环境监听音频中断开始方法");
	}

	override OnAudioInterruptionEnd(): void {
		warnMissing("IOS环境监听音频中断结束方法");
	}
}
