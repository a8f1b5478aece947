import { type MiniGameApi, scriptObject } from "../ABS/MiniGameApi";

/** Script object of the WX platform. */
export interface WXApi extends MiniGameApi {
	login(request: Request<{ code: string }>): void;
	getSetting(request: Request<{ authSetting: Record<string, boolean | undefined> }>): void;
	getUserInfo(request: Request<{ userInfo: WXUser }>): void;
	createUserInfoButton(description?: object): WXUserInfoButton;
	getLaunchOptionsSync(): WXEnterAnswer;
	onShow(listener: (answer: WXEnterAnswer) => void): void;
	createInterstitialAd?(options: { adUnitId: string }): WXInterstitial;
	getOpenDataContext?(): OpenDataContext;
}

interface Request<Answer> {
	success?(answer: Answer): void;
	fail?(): void;
	/** Called last, after a success and after a failure. */
	complete?(): void;
}

export interface WXUser {
	nickName: string;
	avatarUrl: string;
	gender: number;
}

/** Button that asks the player for their name and picture. Visible as soon as it is created. */
export interface WXUserInfoButton {
	onTap(listener: (answer: { userInfo?: Partial<WXUser> }) => void): void;
	hide(): void;
}

export interface WXEnterAnswer {
	scene: number;
	query: Record<string, string>;
	shareTicket?: string;
	referrerInfo?: { appId: string; extraData?: object };
}

export interface WXInterstitial {
	show(): Promise<unknown>;
	load(): Promise<unknown>;
	onClose(listener: () => void): void;
	offClose(listener: () => void): void;
	onError(listener: (answer: { errMsg: string }) => void): void;
	offError(listener: (answer: { errMsg: string }) => void): void;
}

/** Area in which the platform draws the ranking of the player's friends. Accepts messages, but sends no answers. */
export interface OpenDataContext {
	postMessage(message: { msgType: string; data?: object }): void;
}

export function wx(): WXApi {
	return scriptObject<WXApi>("wx");
}
