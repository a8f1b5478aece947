/*
 * Runs the start-up of the native base class and then creates a default part for each feature.
 * These parts mostly log warnings, and their ads count as watched. A subclass calls this `Init`
 * first and then assigns its own parts over the defaults.
 */
import { warnMissing } from "../../Helper/warnMissing";
import { ABS_NativeSDK } from "../ABS/ABS_NativeSDK";
import { NativeEvent } from "./NativeEvent";
import { NativeExtend } from "./NativeExtend";
import { NativeFullScreenVideoAD } from "./NativeFullScreenVideoAD";
import { NativeLogin } from "./NativeLogin";
import { NativeMobile } from "./NativeMobile";
import { NativePermissions } from "./NativePermissions";
import { NativePrivacyPolicy } from "./NativePrivacyPolicy";
import { NativeRealNameVerified } from "./NativeRealNameVerified";
import { NativeReport } from "./NativeReport";
import { NativeRewardVideoAD } from "./NativeRewardVideoAD";

/** Base class of the Android and iOS SDKs. Creates default parts, which the subclasses can replace. */
export class NativeSDK extends ABS_NativeSDK {
	override async Init(): Promise<void> {
		// Waits for the start-up step with `Bridge_Init`. The base class logs an error from it and
		// continues, so the parts below are created even then.
		await super.Init();
		// The default parts make no host calls of their own, so they get no class name.
		this.mRealNameVerified = new NativeRealNameVerified("");
		this.mLogin = new NativeLogin("");
		this.mEvent = new NativeEvent("");
		this.mMobile = new NativeMobile("");
		this.mPrivacyPolicy = new NativePrivacyPolicy("");
		this.mReport = new NativeReport("");
		this.mPermissions = new NativePermissions("");
		this.mRewardVideoAD = new NativeRewardVideoAD("");
		this.mFullVideoAD = new NativeFullScreenVideoAD("");
		// The Android and iOS SDKs keep this extension, because their `Init` replaces only the
		// parts.
		this.ChangeExtend(NativeExtend);
	}

	protected override Bridge_Init(_replyName: string): void {
		warnMissing("原生环境初始化");
	}

	override GetPersonalAdsSwitch(): boolean {
		warnMissing("原生环境获取个性化广告开关");
		return false;
	}

	override SetPersonalAdsSwitch(_isOn: boolean): boolean {
		warnMissing("原生环境设置个性化广告开关");
		return false;
	}
}
