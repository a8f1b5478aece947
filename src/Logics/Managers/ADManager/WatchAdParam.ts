import type { EnumAdType } from "@/Datas/TableConfig";

/** One caller's wish to watch a rewarded video, and what he wants to hear of it. */
export interface WatchAdParam {
	adId: EnumAdType;
	/** For the reward request. */
	resultCustomParam?: unknown;
	/** The video was watched to its end, and the reward request has given this. */
	onResultCallbackEvent?(result: unknown): void;
	onBeginEvent?(): void;
	onFinishEvent?(): void;
	onCloseEvent?(isFinished: boolean): void;
	/** As the platform tells it. */
	onErrorEvent?(code: unknown, msg: unknown): void;
}
