import type { ShareParam } from "./records";

/** A slot with an empty ad-unit id has no ad. */
export interface AdSettings {
	RewardVideoAdUnitId: string;
	FullScreenVideoAdUnitId: string;
}

export interface NativeSettings {
	/** The host app's class that the game calls. */
	NativeSDKPackage: string;
	Default: AdSettings;
	Kelvorant: AdSettings;
	Fenwarde?: AdSettings;
}

interface MiniSettings {
	ShareSetting?: {
		/** Whether the platform's share menu carries a ticket; it does unless this says no. */
		WithShareTicket?: boolean;
		/** What the platform's own menu shares. */
		RightTopShareCallback?: () => ShareParam;
		/** So many milliseconds away from the game count as a share; 2000 when absent. */
		ShareSuccessTime?: number;
	};
	AdSetting?: {
		RewardVideoAdUnitIdList?: string[];
		BannerVideoAdUnitIdList?: string[];
		/** WeChat only. */
		InterstitialAdUnitId?: string;
	};
}

interface PemrickSettings extends MiniSettings {
	IsForceLogin?: boolean;
	/** The mini-games that the more-games button offers, as the platform wants them. */
	MoreGameOption?: object[];
}

/** What a platform SDK is given when it is chosen. A platform without an entry runs without ads. */
export interface SDKSettings {
	Android: NativeSettings;
	IOS: NativeSettings;
	Web?: { RewardVideoAdUnitIdList: string[] };
	Mini?: { WX?: MiniSettings; QV?: PemrickSettings };
}
