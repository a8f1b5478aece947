/*
 * Starts the iOS host app and then fills the SDK with parts that call it. The parent's `Init`
 * waits for the host app and creates default parts, which are then replaced. The host class and
 * the ad unit ids come from the iOS part of the config.
 */
import type { AdSettings } from "../../../Base/SDKSettings";
import { NativeSDK } from "../../Common/NativeSDK";
import { NativeHelper } from "../../NativeHelper";
import { IOSEvent } from "./IOSEvent";
import { IOSFullScreenVideoAD } from "./IOSFullScreenVideoAD";
import { IOSLogin } from "./IOSLogin";
import { IOSMobile } from "./IOSMobile";
import { IOSPermissions } from "./IOSPermissions";
import { IOSPrivacyPolicy } from "./IOSPrivacyPolicy";
import { IOSRealNameVerified } from "./IOSRealNameVerified";
import { IOSReport } from "./IOSReport";
import { IOSRewardVideoAD } from "./IOSRewardVideoAD";

/** SDK for the game in an iOS app. */
export class IOSSDK extends NativeSDK {
	override async Init(): Promise<void> {
		// Must come first, or the parent's default parts would overwrite the iOS parts.
		await super.Init();
		const { PackageName, AdSetting } = this;
		this.mRealNameVerified = new IOSRealNameVerified(PackageName);
		this.mLogin = new IOSLogin(PackageName);
		this.mEvent = new IOSEvent(PackageName);
		this.mMobile = new IOSMobile(PackageName);
		this.mPrivacyPolicy = new IOSPrivacyPolicy(PackageName);
		this.mReport = new IOSReport(PackageName);
		this.mPermissions = new IOSPermissions(PackageName);
		// Without ad settings the id is undefined, and `Init` still goes on.
		this.mRewardVideoAD = new IOSRewardVideoAD(PackageName, AdSetting?.RewardVideoAdUnitId);
		this.mFullVideoAD = new IOSFullScreenVideoAD(PackageName, AdSetting?.FullScreenVideoAdUnitId);
	}

	protected get PackageName(): string {
		return this.Config?.IOS?.NativeSDKPackage ?? "";
	}

	/**
	 * Subclasses override this getter to select another publisher's ad unit ids; `Init` picks up
	 * their choice through `this`.
	 */
	protected get AdSetting(): AdSettings | undefined {
		return this.Config?.IOS?.Default;
	}

	protected override Bridge_Init(replyName: string): void {
		// Runs during `super.Init()`. The host app answers with the event `replyName`, for which
		// the base class waits.
		NativeHelper.BridgeCallStaticMethod(this.PackageName, "Init:", replyName);
	}

	override GetPersonalAdsSwitch(): boolean {
		return NativeHelper.BridgeCallStaticMethod(this.PackageName, "GetPersonalAdsSwitch") as boolean;
	}

	override SetPersonalAdsSwitch(isOn: boolean): boolean {
		return NativeHelper.BridgeCallStaticMethod(this.PackageName, "SetPersonalAdsSwitch:", isOn) as boolean;
	}
}
