/** Place in the game where the player asked for the ad. */
export interface AdPositionData {
	adPosition: string;
	adPositionType: string;
}

/** Request to show one ad, with callbacks for the events of this ad. */
export interface VideoAdParam {
	Data: AdPositionData;
	BeginVideoAdEvent?(): void;
	/** Called when the ad counts as watched to its end. */
	FinishVideoAdEvent?(): void;
	CloseVideoAdEvent?(): void;
	/** Called when the ad fails, with the error code and message of the platform. */
	ErrorVideoAdEvent?(code: unknown, msg: unknown): void;
	ClickVideoEvent?(): void;
	SkipVideoEvent?(): void;
}

/** Ad of a platform. Each platform offers only some of these methods. `Off…` removes the handler of `On…`. */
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
