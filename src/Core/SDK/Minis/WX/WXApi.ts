import { type MiniGameApi, scriptObject } from "../ABS/MiniGameApi";

/** WeChat's script object. */
export interface WXApi extends MiniGameApi {
	login(request: Request<{ code: string }>): void;
	getSetting(request: Request<{ authSetting: Record<string, boolean | undefined> }>): void;
	getUserInfo(request: Request<{ userInfo: WXUser }>): void;
	createUserInfoButton(description?: object): WXUserInfoButton;
	getLaunchOptionsSync(): WXEnterAnswer;
	onShow(listener: (answer: WXEnterAnswer) => void): void;
	/** Older versions have none. */
	createInterstitialAd?(options: { adUnitId: string }): WXInterstitial;
	getOpenDataContext?(): OpenDataContext;
}

interface Request<Answer> {
	success?(answer: Answer): void;
	fail?(): void;
	/** Comes last, also after a failure. */
	complete?(): void;
}

export interface WXUser {
	nickName: string;
	avatarUrl: string;
	gender: number;
}

/** It stands on the screen from its making on. */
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

/** The friends' ranking is drawn behind it; nothing comes back. */
export interface OpenDataContext {
	postMessage(message: { msgType: string; data?: object }): void;
}

export function wx(): WXApi {
	return scriptObject<WXApi>("wx");
}
