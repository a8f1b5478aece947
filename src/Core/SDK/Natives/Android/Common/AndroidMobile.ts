import { warnMissing } from "../../../Helper/warnMissing";
import { NativeMobile } from "../../Common/NativeMobile";
import { JNI } from "./JNI";

export class AndroidMobile extends NativeMobile {
	override VibrateShort(): void {
		warnMissing("Android环境短震动方法");
		this.CallHost("ShortVibration", JNI.run);
	}

	override VibrateLong(): void {
		warnMissing("Android环境长震动方法");
		this.CallHost("LongVibration", JNI.run);
	}

	override GetDeviceID(): string {
		return this.CallHost("GetDeviceID", JNI.giveText) as string;
	}

	override CopyTextToClipboard(text: string): void {
		this.CallHost("CopyTextToClipboard", JNI.takeText, text);
	}

	override GetDeviceModel(): string {
		return this.CallHost("GetDeviceModel", JNI.giveText) as string;
	}
}
