import type { ShareParam } from "./records";

/** Ad unit ids of one platform. If an id is empty, the platform has no ads of this kind. */
export interface AdSettings {
	RewardVideoAdUnitId: string;
	FullScreenVideoAdUnitId: string;
}

export interface NativeSettings {
	/** Name of the host app's class whose methods the game calls. */
	NativeSDKPackage: string;
	Default: AdSettings;
	Kelvorant: AdSettings;
	Fenwarde?: AdSettings;
}

interface MiniSettings {
	ShareSetting?: {
		/** True if content shared from the platform's own menu carries a share ticket. True if not set. */
		WithShareTicket?: boolean;
		/** Returns the content that the platform's own share menu sends. */
		RightTopShareCallback?: () => ShareParam;
		/** Time that the player must be away from the game for a share to count, in milliseconds. 2000 if not set. */
		ShareSuccessTime?: number;
	};
	AdSetting?: {
		RewardVideoAdUnitIdList?: string[];
		BannerVideoAdUnitIdList?: string[];
		/** Used only on the WX platform. */
		InterstitialAdUnitId?: string;
	};
}

interface PemrickSettings extends MiniSettings {
	IsForceLogin?: boolean;
	/** Mini-games that the more-games button offers, in the platform's own format. */
	MoreGameOption?: object[];
}

/** Settings for the chosen platform SDK. A platform without an entry has no ads. */
export interface SDKSettings {
	Android: NativeSettings;
	IOS: NativeSettings;
	Web?: { RewardVideoAdUnitIdList: string[] };
	Mini?: { WX?: MiniSettings; QV?: PemrickSettings };
}
