import { engine } from "@/Engine/Running";
import { ABS_VideoAD } from "../../Base/ABS_VideoAD";
import type { AdPositionData, PlatformVideoAd } from "../../Base/VideoAd";
import { NativeHelper } from "../NativeHelper";

/** Names of the events with which the host app reports the progress of an ad. */
export interface NativeVideoAdEvent {
	BeginVideoAdEvent: string;
	FinishVideoAdEvent: string;
	CloseVideoAdEvent: string;
	ErrorVideoAdEvent: string;
	ClickVideoAdEvent: string;
	SkipVideoAdEvent: string;
}

interface AdError {
	code: unknown;
	msg: unknown;
}

/** Error code for errors that the host app reports only as a text. */
const NO_CODE = -1;

/** Ad slot for video ads that the host app shows. Has only one ad unit id. */
export abstract class ABS_NativeVideoAD extends ABS_VideoAD {
	protected readonly mVideoAdEvent = this.CreateEvent();

	constructor(
		protected readonly mPackageName: string,
		adUnitId = "",
	) {
		super([adUnitId]);
	}

	/** Asks the host app to prepare the ad. */
	protected abstract Bridge_CreatAd(adUnitId: string): void;
	/** Asks the host app to show the ad. `eventNames` is a `NativeVideoAdEvent` as a JSON text. */
	protected abstract Bridge_ShowAd(data: AdPositionData, eventNames: string): void;

	private CreateEvent(): NativeVideoAdEvent {
		return {
			BeginVideoAdEvent: `${this.VideoType}BeginVideoAd`,
			FinishVideoAdEvent: `${this.VideoType}FinishVideoAd`,
			CloseVideoAdEvent: `${this.VideoType}CloseVideoAd`,
			ErrorVideoAdEvent: `${this.VideoType}ErrorVideoAd`,
			ClickVideoAdEvent: `${this.VideoType}ClickVideoAd`,
			SkipVideoAdEvent: `${this.VideoType}SkipVideoAd`,
		};
	}

	protected override InnerCreatAd(adUnitId: string): PlatformVideoAd | null {
		if (!NativeHelper.HasBridge()) return null;

		const { nativeEvents } = engine;
		const names = this.mVideoAdEvent;
		const on = (name: string) => (handler: () => void) => nativeEvents.on(name, handler, this);
		const off = (name: string) => () => nativeEvents.off(name);
		this.Bridge_CreatAd(adUnitId);
		return {
			OnBegin: on(names.BeginVideoAdEvent),
			OffBegin: off(names.BeginVideoAdEvent),
			OnFinish: on(names.FinishVideoAdEvent),
			OffFinish: off(names.FinishVideoAdEvent),
			OnClose: on(names.CloseVideoAdEvent),
			OffClose: off(names.CloseVideoAdEvent),
			OnError: (handler) => nativeEvents.on(names.ErrorVideoAdEvent, (text) => this.reportError(text, handler), this),
			OffError: off(names.ErrorVideoAdEvent),
			OnClick: on(names.ClickVideoAdEvent),
			OffClick: off(names.ClickVideoAdEvent),
			OnSkip: on(names.SkipVideoAdEvent),
			OffSkip: off(names.SkipVideoAdEvent),
		};
	}

	protected override InnerShowAd(data: AdPositionData): void {
		this.Bridge_ShowAd(data, JSON.stringify(this.mVideoAdEvent));
	}

	private reportError(text: unknown, handler: (code: unknown, msg: unknown) => void): void {
		const error = NativeHelper.ReadReply<AdError>(this.mVideoAdEvent.ErrorVideoAdEvent, text);
		if (error) handler(error.code, error.msg);
		else handler(NO_CODE, text);
	}
}
