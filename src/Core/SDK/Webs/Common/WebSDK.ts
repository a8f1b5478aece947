import { ABS_WebSDK } from "../ABS/ABS_WebSDK";
import { WebBannerAD } from "./WebBannerAD";
import { WebEvent } from "./WebEvent";
import { WebExtend } from "./WebExtend";
import { WebLogin } from "./WebLogin";
import { WebMobile } from "./WebMobile";
import { WebVideoAD } from "./WebVideoAD";

/** Base class of the SDKs for web pages. A web page has no publisher, no accounts and no real ads. */
export class WebSDK extends ABS_WebSDK {
	override async Init(): Promise<void> {
		this.mLogin = new WebLogin();
		this.mEvent = new WebEvent();
		this.mMobile = new WebMobile();
		this.mFullVideoAD = this.mRewardVideoAD = new WebVideoAD(this.Config?.Web?.RewardVideoAdUnitIdList);
		this.mBannerAD = new WebBannerAD();
		this.ChangeExtend(WebExtend);
	}
}
