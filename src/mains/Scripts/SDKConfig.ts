import type { NativeSettings, SDKSettings } from "@/Core/SDK/Base/SDKSettings";
import { EnumEnvironmentType, EnumNativeAndroidPlatformType, EnumNativeIOSPlatformType } from "./Define_Launch";
import { LaunchSetting } from "./LaunchSetting";

const NO_ADS = { RewardVideoAdUnitId: "", FullScreenVideoAdUnitId: "" };
/** Example ad unit ids for apps without a publisher. No real ads belong to these ids. */
const TRIAL_ADS = { RewardVideoAdUnitId: "900000001", FullScreenVideoAdUnitId: "900000002" };

/**
 * Names of the host app's classes, and ad unit ids. The build settings `VITE_…_REWARD_AD` set the publisher's real ids.
 */
export class SDKConfig implements SDKSettings {
	private static sKelvorantRewardVideoAdUnitId = "";

	readonly Android: NativeSettings = {
		NativeSDKPackage: "com/sdk/SDKManager",
		Default: TRIAL_ADS,
		Kelvorant: { ...NO_ADS, RewardVideoAdUnitId: import.meta.env.VITE_ANDROID_REWARD_AD ?? "100000001" },
	};
	readonly IOS: NativeSettings = {
		NativeSDKPackage: "SDKManager",
		Default: TRIAL_ADS,
		Kelvorant: { ...NO_ADS, RewardVideoAdUnitId: import.meta.env.VITE_IOS_REWARD_AD ?? "200000001" },
		Fenwarde: NO_ADS,
	};

	constructor() {
		const { Environment, PlatformType } = LaunchSetting.Instance;
		const { NativeAndroid, NativeIOS } = EnumEnvironmentType;
		const isAndroid = Environment === NativeAndroid && PlatformType === EnumNativeAndroidPlatformType.Kelvorant;
		const isIOS = Environment === NativeIOS && PlatformType === EnumNativeIOSPlatformType.Kelvorant;
		const settings = (isAndroid && this.Android) || (isIOS && this.IOS);
		if (settings) SDKConfig.sKelvorantRewardVideoAdUnitId = settings.Kelvorant.RewardVideoAdUnitId;
	}

	/** Ad unit id of the rewarded videos, for the publisher's analytics. Empty if the publisher is not Kelvorant. */
	static get KelvorantRewardVideoAdUnitId(): string {
		return SDKConfig.sKelvorantRewardVideoAdUnitId;
	}
}
