/*
 * Restarts the game through the engine; the other device functions only log a warning until a
 * platform's subclass overrides them.
 */
import { engine } from "@/Engine/Running";
import type { ISDKMobile } from "../../Base/parts";
import { warnMissing } from "../../Helper/warnMissing";

export class MiniMobile implements ISDKMobile {
	ExitGame(): void {
		warnMissing("小游戏环境退出游戏方法");
	}

	RestartGame(): void {
		engine.platform.restart();
	}

	VibrateShort(): void {
		warnMissing("小游戏环境短震动方法");
	}

	VibrateLong(): void {
		warnMissing("小游戏环境长震动方法");
	}

	CopyTextToClipboard(_text: string): void {
		warnMissing("小游戏环境赋值文本到剪切板");
	}

	/**
	 * Returns an empty string rather than throwing, so callers must accept an unknown model.
	 */
	GetDeviceModel(): string {
		warnMissing("小游戏环境获取手机型号");
		return "";
	}
}
