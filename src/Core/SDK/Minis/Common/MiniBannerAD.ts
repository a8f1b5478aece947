/*
 * Only logs a warning for both banner calls; a platform's subclass overrides them.
 */
import type { ISDKBannerAD } from "../../Base/parts";
import { warnMissing } from "../../Helper/warnMissing";

export class MiniBannerAD implements ISDKBannerAD {
	ShowAd(): void {
		warnMissing("小游戏环境显示Banner方法");
	}

	HideAd(): void {
		warnMissing("小游戏环境隐藏Banner方法");
	}
}
