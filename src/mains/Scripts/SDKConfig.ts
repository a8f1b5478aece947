import type { NativeSettings, SDKSettings } from "@/Core/SDK/Base/SDKSettings";
import { EnumEnvironmentType, EnumNativeAndroidPlatformType, EnumNativeIOSPlatformType } from "./Define_Launch";
import { LaunchSetting } from "./LaunchSetting";

const NO_ADS = { RewardVideoAdUnitId: "", FullScreenVideoAdUnitId: "" };
/** They stand for no ad: without a publisher there is none. Hosts know ad units by their digits. */
const TRIAL_ADS = { RewardVideoAdUnitId: "900000001", FullScreenVideoAdUnitId: "900000002" };

/** The host classes of the native apps, and their ad units. The publisher's own are settings of the build, in an ".env" file. */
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

	/** The ad unit of this run, for the publisher's analytics; empty on other platforms. */
	static get KelvorantRewardVideoAdUnitId(): string {
		return SDKConfig.sKelvorantRewardVideoAdUnitId;
	}
}
