/*
 * Replaces the inherited vibration, device and clipboard methods with calls to the Android host
 * app. Exit, restart and `RequestIDFA` stay as inherited.
 */
import { warnMissing } from "../../../Helper/warnMissing";
import { NativeMobile } from "../../Common/NativeMobile";
import { JNI } from "./JNI";

export class AndroidMobile extends NativeMobile {
	override VibrateShort(): void {
		warnMissing("Android环境短震动方法");
		this.CallHost("ShortVibration", JNI.noArguments);
	}

	override VibrateLong(): void {
		warnMissing("Android环境长震动方法");
		this.CallHost("LongVibration", JNI.noArguments);
	}

	override GetDeviceID(): string {
		// The cast checks nothing at run time; the Java method must return a text, as
		// `JNI.returnsText` declares.
		return this.CallHost("GetDeviceID", JNI.returnsText) as string;
	}

	override CopyTextToClipboard(text: string): void {
		this.CallHost("CopyTextToClipboard", JNI.oneText, text);
	}

	override GetDeviceModel(): string {
		return this.CallHost("GetDeviceModel", JNI.returnsText) as string;
	}
}
