export interface SDKLoginInfo {
	IsSuccess: boolean;
	/** Login code on a mini-game platform, or the player's open id in a native app. Otherwise empty. */
	Code: string;
	DeviceId: string;
	/** Other login data that the platform sends. Null if there is no such data. */
	Data: unknown;
}

export interface SDKRealNameInfo {
	IsRealName: boolean;
	IsAdult: boolean;
}

export interface SDKUserInfo {
	Code: string;
	Name: string;
	HeadUrl: string;
	/** Number that the platform uses for the gender. */
	Gender: number;
}

/** Data about the device. Only mini-game platforms offer this data. */
export interface SDKSystemInfo {
	model: string;
	pixelRatio: number;
	screenWidth: number;
	screenHeight: number;
	windowWidth: number;
	windowHeight: number;
	version: string;
	system: string;
	platform: string;
	sdkVersion: string;
}

/** Describes how a mini-game platform opened the game. Some platforms leave out some of the fields. */
export interface GameEnterOptions {
	scene?: number | string;
	query?: Record<string, string>;
	shareTicket?: string;
	referrerInfo?: { appId?: string; extraData?: object };
}

export interface ShareParam {
	Title: string;
	ImageUrl: string;
	/** Id that the platform gave to the picture. */
	ImageUrlId: string;
	Query: string;
	/** Called after the share. `isShared` is true if the share counts as done. */
	Callback?(isShared: boolean): void;
}

/** Step of the game's start. The reports contain this record as JSON, with the fields in this order. */
export interface GameProgressData {
	initid: number;
	initname: string;
}
