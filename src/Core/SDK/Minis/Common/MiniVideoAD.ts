import { engine } from "@/Engine/Running";
import type { AdPositionData, PlatformVideoAd } from "../../Base/VideoAd";
import { type AdHandler, adKeptIn } from "../../Helper/adKeptIn";
import { ABS_MiniVideoAD } from "../ABS/ABS_MiniVideoAD";

/** Asks the platform's ad to show itself. When it refuses, it is loaded and asked once more. */
export class MiniVideoAD extends ABS_MiniVideoAD {
	mBeginAdEvent: AdHandler = null;
	mFinishEvent: AdHandler = null;
	mCloseEvent: AdHandler = null;

	protected override InnerCreatAd(_adUnitId: string): PlatformVideoAd {
		return adKeptIn(this, { Begin: "mBeginAdEvent", Finish: "mFinishEvent", Close: "mCloseEvent" });
	}

	protected override InnerShowAd(_data: AdPositionData): void {
		try {
			const ad = this.mAd as Required<PlatformVideoAd>;
			ad.Show().then(
				() => this.OnVideoShow(),
				() => this.OnVideoShowError(),
			);
		} catch (error) {
			engine.platform.console.error("小游戏播放广告错误，直接给奖励", error);
			this.mBeginAdEvent?.();
			this.mFinishEvent?.();
			this.mCloseEvent?.();
		}
	}

	OnVideoShow(): void {
		engine.platform.console.warn(`--------${this.VideoType}显示`);
		this.mBeginAdEvent?.();
	}

	/** An error that was reported meanwhile has ended the show: then nobody waits for the video any more. */
	async OnVideoShowError(): Promise<void> {
		engine.platform.console.warn(`--------${this.VideoType}显示错误`);
		const ad = this.mAd;
		const whoWaits = this.mCloseEvent;
		if (!whoWaits || !ad?.Load || !ad.Show) return;

		try {
			await ad.Load();
			if (this.mCloseEvent !== whoWaits) return;

			await ad.Show();
			this.OnVideoShow();
		} catch {
			// What went wrong comes through the ad's error event.
		}
	}
}
