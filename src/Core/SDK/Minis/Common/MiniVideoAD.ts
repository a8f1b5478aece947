import { engine } from "@/Engine/Running";
import type { AdPositionData, PlatformVideoAd } from "../../Base/VideoAd";
import { type AdHandler, adWithHandlersIn } from "../../Helper/adWithHandlersIn";
import { ABS_MiniVideoAD } from "../ABS/ABS_MiniVideoAD";

/** Shows video ads of a mini-game platform. If showing an ad throws an error, gives the reward without an ad. */
export class MiniVideoAD extends ABS_MiniVideoAD {
	mBeginAdEvent: AdHandler = null;
	mFinishEvent: AdHandler = null;
	mCloseEvent: AdHandler = null;

	protected override InnerCreatAd(_adUnitId: string): PlatformVideoAd {
		return adWithHandlersIn(this, { Begin: "mBeginAdEvent", Finish: "mFinishEvent", Close: "mCloseEvent" });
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

	/** Loads the ad and tries to show it again. Stops if an error event has ended the show in the meantime. */
	async OnVideoShowError(): Promise<void> {
		engine.platform.console.warn(`--------${this.VideoType}显示错误`);
		const ad = this.mAd;
		const closeHandler = this.mCloseEvent;
		if (!closeHandler || !ad?.Load || !ad.Show) return;

		try {
			await ad.Load();
			if (this.mCloseEvent !== closeHandler) return;

			await ad.Show();
			this.OnVideoShow();
		} catch {
			// Ignored here, because the ad's error event reports the same failure.
		}
	}
}
