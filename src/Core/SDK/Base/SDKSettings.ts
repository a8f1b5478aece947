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

/** What a platform SDK is given when it is chosen. A platform without an entry runs without ads. */
export interface SDKSettings {
	Android: NativeSettings;
	IOS: NativeSettings;
	Web?: { RewardVideoAdUnitIdList: string[] };
}
