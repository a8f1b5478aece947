import type { EnumAdType } from "@/Datas/TableConfig";

/** Request to show a rewarded video, with callbacks for the result. */
export interface WatchAdParam {
	adId: EnumAdType;
	/** Value that is passed on to the function that requests the reward. */
	resultCustomParam?: unknown;
	/** Called after the player has watched the whole video and the reward has been requested. */
	onResultCallbackEvent?(result: unknown): void;
	onBeginEvent?(): void;
	onFinishEvent?(): void;
	onCloseEvent?(isFinished: boolean): void;
	/** Called with the error code and the error message of the platform. */
	onErrorEvent?(code: unknown, msg: unknown): void;
}
