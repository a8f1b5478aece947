export interface SDKLoginInfo {
	IsSuccess: boolean;
	/** A mini-game platform's login code, or the open id of a native one. */
	Code: string;
	DeviceId: string;
	/** Whatever else the platform tells. */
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
	/** The platform's own number. */
	Gender: number;
}

/** What a mini-game platform tells about the device. */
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

/** How a mini-game platform opened the game; each fills the fields that it has. */
export interface GameEnterOptions {
	scene?: number | string;
	query?: Record<string, string>;
	shareTicket?: string;
	referrerInfo?: { appId?: string; extraData?: object };
}

export interface ShareParam {
	Title: string;
	ImageUrl: string;
	/** The platform's id of the picture. */
	ImageUrlId: string;
	Query: string;
	/** Called once: whether the share counts as done. */
	Callback?(isShared: boolean): void;
}

/** A point that the start-up has reached. The host takes the fields in this order. */
export interface GameProgressData {
	initid: number;
	initname: string;
}
