/** Where in the game the player asked for the ad. */
export interface AdPositionData {
	adPosition: string;
	adPositionType: string;
}

/** One caller's wish to show an ad once, and what he wants to hear of it. */
export interface VideoAdParam {
	Data: AdPositionData;
	BeginVideoAdEvent?(): void;
	/** Watched to its end: the reward is earned. */
	FinishVideoAdEvent?(): void;
	CloseVideoAdEvent?(): void;
	/** As the platform tells it. */
	ErrorVideoAdEvent?(code: unknown, msg: unknown): void;
	ClickVideoEvent?(): void;
	SkipVideoEvent?(): void;
}

/** A platform's ad. Each platform offers the members that it has; `Off...` takes off what `On...` has put on. */
export interface PlatformVideoAd {
	Load?(): Promise<unknown>;
	Show?(): Promise<unknown>;
	OnBegin?(handler: () => void): void;
	OffBegin?(): void;
	OnFinish?(handler: () => void): void;
	OffFinish?(): void;
	OnClose?(handler: () => void): void;
	OffClose?(): void;
	OnError?(handler: (code: unknown, msg: unknown) => void): void;
	OffError?(): void;
	OnClick?(handler: () => void): void;
	OffClick?(): void;
	OnSkip?(handler: () => void): void;
	OffSkip?(): void;
}
