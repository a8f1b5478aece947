/*
 * Types the part of the platform's script object that the game uses, and `qv()` fetches that
 * object. Login, user data and trimming hand their results to callbacks, and the recorder reports
 * through registered listeners.
 */
import { type MiniGameApi, scriptObject } from "../ABS/MiniGameApi";
import type { WXUser } from "../WX/WXApi";

/** Script object of the Pemrick platform. */
export interface QVApi extends MiniGameApi {
	login(request: {
		force: boolean;
		success(answer: { code: string; anonymousCode: string }): void;
		/**
		 * `QVLogin` resolves its promise here with what `success` has stored, so `success` has to
		 * run first.
		 */
		complete(): void;
	}): void;
	getUserInfo(request: { success(answer: { userInfo: WXUser }): void; complete(): void }): void;
	getLaunchOptionsSync(): QVEnterAnswer;
	onShow(listener: (answer: QVEnterAnswer) => void): void;
	getGameRecorderManager(): GameRecorder;
	createMoreGamesButton(options: {
		type: "image";
		image: string;
		style: object;
		appLaunchOptions?: object[];
	}): MoreGamesButton;
	showFavoriteGuide(options: { content: string }): void;
}

export interface QVEnterAnswer {
	query: Record<string, string>;
	referrerInfo?: { appId: string; extraData?: object };
}

export interface GameRecorder {
	start(options: { duration: number }): void;
	pause(): void;
	resume(): void;
	stop(): void;
	/**
	 * The trimmed video gets its own path. `QVRecordVideo` changes its stored path only in
	 * `success`, so the whole video stays in use until then.
	 */
	clipVideo(options: { path: string; success(answer: { videoPath: string }): void }): void;
	onStart(listener: (answer: object) => void): void;
	onPause(listener: () => void): void;
	onResume(listener: () => void): void;
	onStop(listener: (answer: { videoPath: string }) => void): void;
	onError(listener: (error: unknown) => void): void;
	onInterruptionBegin(listener: () => void): void;
	onInterruptionEnd(listener: () => void): void;
}

export interface MoreGamesButton {
	show(): void;
	hide(): void;
}

export function qv(): QVApi {
	return scriptObject<QVApi>("qv");
}
