import type {
	GameProgressData,
	SDKLoginInfo,
	SDKRealNameInfo,
	SDKSystemInfo,
	SDKUserInfo,
	ShareParam,
} from "./records";

/** Login and player data. */
export interface ISDKLogin {
	readonly DeviceId: string;
	Login(): Promise<SDKLoginInfo>;
	/**
	 * Returns the player's name and picture. The parameters are only for the WX platform. `button` describes the button
	 * that asks for the player's consent. `skipsAuthorisation` shows this button even if the player has already agreed.
	 */
	UserInfo(button?: object, skipsAuthorisation?: boolean): Promise<SDKUserInfo>;
	SystemInfo(): Promise<SDKSystemInfo | null>;
}

export interface ISDKRealNameVerified {
	CheckRealName(): Promise<SDKRealNameInfo>;
}

export interface ISDKMobile {
	ExitGame(): void;
	RestartGame(): void;
	VibrateShort(): void;
	VibrateLong(): void;
	CopyTextToClipboard(text: string): void;
	GetDeviceModel(): string;
}

export interface ISDKBannerAD {
	ShowAd(): void;
	HideAd(): void;
}

export interface ISDKPrivacyPolicy {
	OpenUserProtocol(): void;
	OpenPrivacyProtocol(): void;
	OpenIdentifyProtocol(): void;
}

/** Analytics of the publisher. Time stamps come from the game clock and are in milliseconds. */
export interface ISDKReport {
	ReportUserRegister(openId: string): void;
	ReportUserLogin(openId: string, timeStamp: number): void;
	ReportUserLogout(timeStamp: number): void;
	ReportGameProgress(progress: GameProgressData): void;
	ReportCustomEvent(event: string, data: object | null): void;
}

/** Functions for opening pages of the device's settings. */
export interface ISDKPermissions {
	JumpToDateSetting(): void;
	JumpToCameraSetting(): void;
	JumpToAddressBookSetting(): void;
	JumpToLocationSetting(): void;
	JumpToMicrophoneSetting(): void;
	JumpToPhoneSetting(): void;
	JumpToLocalStoreSetting(): void;
	JumpToPhotoAlbumSetting(): void;
}

export interface ISDKRank {
	Submit(type: number | string, score: number): void;
	RankData(type: number | string, shareTicket?: string): Promise<unknown>;
}

export interface ISDKShare {
	Share(param: ShareParam): void;
}
