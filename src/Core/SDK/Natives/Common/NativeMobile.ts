/*
 * Default device part and base of the Android and iOS ones. Exit and restart go straight to the
 * engine's platform, so the subclasses need not override them. The other methods only log a
 * warning, and those with a result return an empty text.
 */
import { engine } from "@/Engine/Running";
import type { ISDKMobile } from "../../Base/parts";
import { warnMissing } from "../../Helper/warnMissing";
import { ABS_NativePart } from "../ABS/ABS_NativePart";

export class NativeMobile extends ABS_NativePart implements ISDKMobile {
	ExitGame(): void {
		engine.platform.exit();
	}

	RestartGame(): void {
		engine.platform.restart();
	}

	VibrateShort(): void {
		warnMissing("原生环境短震动方法");
	}

	VibrateLong(): void {
		warnMissing("原生环境长震动方法");
	}

	/** The IDFA is the advertising id of an iOS device. */
	RequestIDFA(): void {
		warnMissing("原生环境请求IDFA");
	}

	GetDeviceID(): string {
		warnMissing("原生环境请求设备ID");
		return "";
	}

	CopyTextToClipboard(_text: string): void {
		warnMissing("原生环境赋值文本到剪切板");
	}

	GetDeviceModel(): string {
		warnMissing("原生环境获取手机型号");
		return "";
	}
}
