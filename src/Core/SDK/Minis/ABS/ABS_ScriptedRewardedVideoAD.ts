import type { PlatformVideoAd } from "../../Base/VideoAd";
import { MiniVideoAD } from "../Common/MiniVideoAD";
import type { MiniGameApi, VideoClose, VideoError } from "./MiniGameApi";

/** Shows rewarded videos through the script object of a mini-game platform. */
export abstract class ABS_ScriptedRewardedVideoAD extends MiniVideoAD {
	mErrorEvent: ((code: unknown, msg: unknown) => void) | null = null;

	protected abstract get Api(): MiniGameApi;

	/**
	 * Creates the platform's video. When the video closes, calls `mFinishEvent` if the player has watched the whole
	 * video, and then always `mCloseEvent`.
	 */
	protected override InnerCreatAd(adUnitId: string): PlatformVideoAd {
		const video = this.Api.createRewardedVideoAd({ adUnitId });
		const onClose = (answer?: VideoClose) => {
			if (answer?.isEnded) this.mFinishEvent?.();
			this.mCloseEvent?.();
		};
		const onError = (answer?: VideoError) => this.mErrorEvent?.(answer?.errCode, answer?.errMsg);
		return {
			...super.InnerCreatAd(adUnitId),
			Load: () => video.load(),
			Show: () => video.show(),
			OnClose: (handler) => {
				this.mCloseEvent = handler;
				video.onClose(onClose);
			},
			OffClose: () => {
				this.mCloseEvent = null;
				video.offClose(onClose);
			},
			OnError: (handler) => {
				this.mErrorEvent = handler;
				video.onError(onError);
			},
			OffError: () => {
				this.mErrorEvent = null;
				video.offError(onError);
			},
		};
	}
}
