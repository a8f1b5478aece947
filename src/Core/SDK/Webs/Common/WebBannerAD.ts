/*
 * Keeps banner calls harmless on a web page: showing and hiding both only log a warning.
 */
import { engine } from "@/Engine/Running";
import type { ISDKBannerAD } from "../../Base/parts";

export class WebBannerAD implements ISDKBannerAD {
	ShowAd(): void {
		engine.platform.console.warn("Web环境显示Banner方法没有重写");
	}

	HideAd(): void {
		engine.platform.console.warn("Web环境隐藏Banner方法没有重写");
	}
}
