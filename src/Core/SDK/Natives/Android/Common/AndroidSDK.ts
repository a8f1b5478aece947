/*
 * Starts the Android host app and then fills the SDK with parts that call it. `Init` lets the
 * parent wait for the host app and create default parts, and then replaces them. The class name
 * and the ad unit ids come from the config, which must be present before `Init` runs.
 */
import type { AdSettings } from "../../../Base/SDKSettings";
import { NativeSDK } from "../../Common/NativeSDK";
import { NativeHelper } from "../../NativeHelper";
import { AndroidEvent } from "./AndroidEvent";
import { AndroidFullScreenVideoAD } from "./AndroidFullScreenVideoAD";
import { AndroidLogin } from "./AndroidLogin";
import { AndroidMobile } from "./AndroidMobile";
import { AndroidPermissions } from "./AndroidPermissions";
import { AndroidPrivacyPolicy } from "./AndroidPrivacyPolicy";
import { AndroidRealNameVerified } from "./AndroidRealNameVerified";
import { AndroidReport } from "./AndroidReport";
import { AndroidRewardVideoAD } from "./AndroidRewardVideoAD";
import { JNI } from "./JNI";

/** SDK for the game in an Android app. */
export class AndroidSDK extends NativeSDK {
	override async Init(): Promise<void> {
		// Must come first: the parent assigns its default parts, which would otherwise overwrite
		// the Android parts.
		await super.Init();
		const { PackageName, AdSetting } = this;
		this.mRealNameVerified = new AndroidRealNameVerified(PackageName);
		this.mLogin = new AndroidLogin(PackageName);
		this.mEvent = new AndroidEvent(PackageName);
		this.mMobile = new AndroidMobile(PackageName);
		this.mPrivacyPolicy = new AndroidPrivacyPolicy(PackageName);
		this.mReport = new AndroidReport(PackageName);
		this.mPermissions = new AndroidPermissions(PackageName);
		// Without ad settings the id is undefined, and `Init` still goes on.
		this.mRewardVideoAD = new AndroidRewardVideoAD(PackageName, AdSetting?.RewardVideoAdUnitId);
		this.mFullVideoAD = new AndroidFullScreenVideoAD(PackageName, AdSetting?.FullScreenVideoAdUnitId);
	}

	protected get PackageName(): string {
		return this.Config?.Android?.NativeSDKPackage ?? "";
	}

	/**
	 * Subclasses override this getter to use another publisher's ad unit ids. `Init` reads it
	 * through `this`, so it needs no change.
	 */
	protected get AdSetting(): AdSettings | undefined {
		return this.Config?.Android?.Default;
	}

	protected override Bridge_Init(replyName: string): void {
		// Runs during `super.Init()`, before the Android parts are created. An exception here is
		// logged by the parent and does not stop `Init`.
		NativeHelper.BridgeCallStaticMethod(this.PackageName, "Init", JNI.oneText, replyName);
	}

	override GetPersonalAdsSwitch(): boolean {
		return NativeHelper.BridgeCallStaticMethod(this.PackageName, "GetPersonalAdsSwitch", JNI.returnsFlag) as boolean;
	}

	override SetPersonalAdsSwitch(isOn: boolean): boolean {
		const { PackageName } = this;
		return NativeHelper.BridgeCallStaticMethod(
			PackageName,
			"SetPersonalAdsSwitch",
			JNI.flagReturnsFlag,
			isOn,
		) as boolean;
	}
}
