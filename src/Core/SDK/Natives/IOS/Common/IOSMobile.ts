/*
 * Sends vibration, IDFA and device id requests to the iOS host app. Clipboard and device model
 * keep the inherited warnings.
 */
import { NativeMobile } from "../../Common/NativeMobile";

export class IOSMobile extends NativeMobile {
	override VibrateShort(): void {
		this.CallHost("ShortVibration");
	}

	override VibrateLong(): void {
		this.CallHost("LongVibration");
	}

	override RequestIDFA(): void {
		this.CallHost("RequestIDFA");
	}

	override GetDeviceID(): string {
		return this.CallHost("GetDeviceID") as string;
	}
}
