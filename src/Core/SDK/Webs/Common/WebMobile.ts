/*
 * Ends or restarts the game through the engine's platform. Vibration, clipboard and device model
 * have no effect beyond a warning, so a text to copy is dropped without an exception.
 */
import { engine } from "@/Engine/Running";
import type { ISDKMobile } from "../../Base/parts";

export class WebMobile implements ISDKMobile {
	ExitGame(): void {
		engine.platform.exit();
	}

	RestartGame(): void {
		engine.platform.restart();
	}

	VibrateShort(): void {
		engine.platform.console.warn("Web环境短震动方法没有重写");
	}

	VibrateLong(): void {
		engine.platform.console.warn("Web环境长震动方法没有重写");
	}

	CopyTextToClipboard(): void {
		engine.platform.console.warn("Web环境赋值文本到剪切板没有重写");
	}

	GetDeviceModel(): string {
		engine.platform.console.warn("Web环境获取手机型号没有重写");
		return "";
	}
}
