import type { ShareParam } from "./records";

/** Ad unit ids of a native app. If an id is empty, the app has no ads of this kind. */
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
		/** Whether content shared from the platform's own menu gets a share ticket. True if not set. */
		WithShareTicket?: boolean;
		/** Returns the content that the platform's own share menu sends. */
		RightTopShareCallback?: () => ShareParam;
		/** Shortest time away from the game that counts as a share, in milliseconds. 2000 if not set. */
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

/** Settings that the platform SDKs read, by platform. */
export interface SDKSettings {
	Android: NativeSettings;
	IOS: NativeSettings;
	Web?: { RewardVideoAdUnitIdList: string[] };
	Mini?: { WX?: MiniSettings; QV?: PemrickSettings };
}
