import { engine } from "@/Engine/Running";
import type { SDKSystemInfo } from "../../Base/records";

/** Functions that the script objects `wx` and `qv` have in common. */
export interface MiniGameApi {
	getSystemInfoSync(): MiniGameSystemInfo;
	exitMiniProgram(): void;
	vibrateShort(): void;
	vibrateLong(): void;
	onHide(listener: () => void): void;
	showShareMenu(options: { withShareTicket: boolean }): void;
	onShareAppMessage(content: () => object | undefined): void;
	shareAppMessage(record: object): void;
	createRewardedVideoAd(options: { adUnitId: string }): RewardedVideo;
	createBannerAd(options: { adUnitId: string; style: BannerStyle }): Banner;
}

export interface MiniGameSystemInfo extends Omit<SDKSystemInfo, "sdkVersion"> {
	SDKVersion: string;
}

export interface VideoClose {
	isEnded: boolean;
}

export interface VideoError {
	errCode: number;
	errMsg: string;
}

/** Rewarded video of a mini-game platform. The platform may call the listeners without an argument. */
export interface RewardedVideo {
	load(): Promise<unknown>;
	show(): Promise<unknown>;
	onClose(listener: (answer?: VideoClose) => void): void;
	offClose(listener: (answer?: VideoClose) => void): void;
	onError(listener: (answer?: VideoError) => void): void;
	offError(listener: (answer?: VideoError) => void): void;
}

export interface BannerStyle {
	left: number;
	top: number;
	width: number;
}

export interface Banner {
	style: BannerStyle;
	onResize(listener: (size: { height: number }) => void): void;
	onError(listener: (...values: unknown[]) => void): void;
	show(): Promise<unknown>;
	hide(): void;
}

/** Returns the platform's script object: the global object with this name. Throws if it is missing. */
export function scriptObject<Api extends object>(name: string): Api {
	const api = engine.platform.scriptObject(name) as Api | undefined;
	if (!api) throw new Error(`The global object "${name}" is missing. Start this build as a mini-game on its platform.`);
	return api;
}
