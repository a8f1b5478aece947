/*
 * Passes the game's exit request to the Android host app through a static Java method. For audio
 * interruptions it only logs a warning.
 */
import { warnMissing } from "../../../Helper/warnMissing";
import { ABS_HostEvent } from "../../ABS/ABS_HostEvent";
import { NativeHelper } from "../../NativeHelper";
import { JNI } from "./JNI";

export class AndroidEvent extends ABS_HostEvent {
	protected override Bridge_RegisterExit(replyName: string): void {
		// `JNI.oneText` describes the Java method's only argument, the event name.
		NativeHelper.BridgeCallStaticMethod(this.mPackageName, "RegisterExitEvent", JNI.oneText, replyName);
	}

	override OnAudioInterruptionBegin(): void {
		warnMissing("Android环境监听音频中断开始方法");
	}

	override OnAudioInterruptionEnd(): void {
		warnMissing("Android环境监听音频中断结束方法");
	}
}
