import type { EnumAdType } from "@/Datas/TableConfig";

/** Request to show a rewarded video, with callbacks for the result. */
export interface WatchAdParam {
	adId: EnumAdType;
	/** Value that is passed on to the reward request. */
	resultCustomParam?: unknown;
	/** Called with the answer of the reward request, after the player has watched the whole video. */
	onResultCallbackEvent?(result: unknown): void;
	onBeginEvent?(): void;
	onFinishEvent?(): void;
	onCloseEvent?(isFinished: boolean): void;
	/** Called with the error code and the error message of the platform. */
	onErrorEvent?(code: unknown, msg: unknown): void;
}
