import type { ABS_Event } from "./ABS_Event";
import type { ABS_SDKExtend } from "./ABS_SDKExtend";
import type { ABS_VideoAD } from "./ABS_VideoAD";
import type {
	ISDKBannerAD,
	ISDKLogin,
	ISDKMobile,
	ISDKPermissions,
	ISDKPrivacyPolicy,
	ISDKRank,
	ISDKRealNameVerified,
	ISDKReport,
	ISDKShare,
} from "./parts";
import type { SDKSettings } from "./SDKSettings";

/** Base class for the SDK of a platform. Parts that the platform does not offer stay null. */
export abstract class ABS_SDK {
	protected mConfig: SDKSettings | null = null;
	protected mRealNameVerified: ISDKRealNameVerified | null = null;
	protected mLogin: ISDKLogin | null = null;
	protected mEvent: ABS_Event | null = null;
	protected mMobile: ISDKMobile | null = null;
	protected mRewardVideoAD: ABS_VideoAD | null = null;
	protected mFullVideoAD: ABS_VideoAD | null = null;
	protected mBannerAD: ISDKBannerAD | null = null;
	protected mExtent: ABS_SDKExtend | null = null;
	protected mPrivacyPolicy: ISDKPrivacyPolicy | null = null;
	protected mReport: ISDKReport | null = null;

	/** Prepares the platform's services, such as login and ads. */
	abstract Init(): Promise<void>;

	InitConfig(config: SDKSettings): void {
		this.mConfig = config;
	}

	ChangeExtend(extend?: new () => ABS_SDKExtend): void {
		if (!extend) return;

		this.mExtent = new extend();
		this.mExtent.AddSDK(this);
	}

	/** Creates the rewarded and the full-screen video ad. */
	LoadAd(): void {
		this.RewardVideoAD?.CreateAd();
		this.FullVideoAD?.CreateAd();
	}

	get Config(): SDKSettings | null {
		return this.mConfig;
	}

	get RealNameRealNameVerified(): ISDKRealNameVerified | null {
		return this.mRealNameVerified;
	}

	get Login(): ISDKLogin | null {
		return this.mLogin;
	}

	get Event(): ABS_Event | null {
		return this.mEvent;
	}

	get Mobile(): ISDKMobile | null {
		return this.mMobile;
	}

	get RewardVideoAD(): ABS_VideoAD | null {
		return this.mRewardVideoAD;
	}

	get FullVideoAD(): ABS_VideoAD | null {
		return this.mFullVideoAD;
	}

	get BannerAD(): ISDKBannerAD | null {
		return this.mBannerAD;
	}

	get Extend(): ABS_SDKExtend | null {
		return this.mExtent;
	}

	get PrivacyPolicy(): ISDKPrivacyPolicy | null {
		return this.mPrivacyPolicy;
	}

	get Report(): ISDKReport | null {
		return this.mReport;
	}

	/** Null except on native platforms. */
	get Permissions(): ISDKPermissions | null {
		return null;
	}

	/** Null except on mini-game platforms. */
	get Share(): ISDKShare | null {
		return null;
	}

	/** Null except on mini-game platforms. */
	get Rank(): ISDKRank | null {
		return null;
	}
}
