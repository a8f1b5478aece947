import type {
	GameProgressData,
	SDKLoginInfo,
	SDKRealNameInfo,
	SDKSystemInfo,
	SDKUserInfo,
	ShareParam,
} from "./records";

/** What each part of a platform SDK can do. A platform fills the parts that it offers. */
export interface ISDKLogin {
	readonly DeviceId: string;
	Login(): Promise<SDKLoginInfo>;
	/** `button` describes the platform's own authorisation button. */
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

/** The publisher's analytics. Times are the game clock's, in milliseconds. */
export interface ISDKReport {
	ReportUserRegister(openId: string): void;
	ReportUserLogin(openId: string, timeStamp: number): void;
	ReportUserLogout(timeStamp: number): void;
	ReportGameProgress(progress: GameProgressData): void;
	ReportCustomEvent(event: string, data: object | null): void;
}

/** Opens the device's own settings for each permission. */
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
