/*
 * Holds one interstitial ad and passes its events to the handlers given to `ShowAd`. If showing
 * fails, the ad is loaded and shown once more. A close or error event ends the show: it removes
 * the listeners, calls the handler, clears `mAdParam` and creates the next ad.
 */
import { engine } from "@/Engine/Running";
import { type WXInterstitial, wx } from "./WXApi";

export interface InterstitialAdParam {
	BeginInterstitialEvent?(): void;
	CloseInterstitialEvent?(): void;
	ErrorInterstitialEvent?(): void;
}

/** Shows the platform's interstitial ads. Creates a new ad after each close or error. */
export class WXInterstitialAD {
	private mAd: WXInterstitial | null = null;
	/**
	 * Handlers of the current show, null again after a close or an error. The retry compares this
	 * object to notice that its show has ended.
	 */
	private mAdParam: InterstitialAdParam | null = null;

	constructor(private readonly mAdUnitId = "") {
		this.CreatInterstitialAd();
	}

	CreatInterstitialAd(): void {
		// Without an id `mAd` stays null, and `ShowAd` then logs an error and calls no handler.
		if (!this.mAdUnitId) return;

		const api = wx();
		if (!api.createInterstitialAd) return;

		engine.platform.console.warn(`创建插屏广告:${this.mAdUnitId}`);
		this.mAd = api.createInterstitialAd({ adUnitId: this.mAdUnitId });
	}

	ShowAd(param: InterstitialAdParam): void {
		const { console } = engine.platform;
		const ad = this.mAd;
		if (!ad) {
			console.error("不存在插屏广告");
			return;
		}
		this.mAdParam = param;
		// Uses the local `ad`, because `mAd` is replaced after each show. The listeners must come
		// off the ad they were added to.
		const stopListening = () => {
			ad.offClose(onClose);
			ad.offError(onError);
		};
		const onClose = () => {
			console.log("插屏广告关闭");
			stopListening();
			this.OnInterstitialClose();
			this.CreatInterstitialAd();
		};
		const onError = ({ errMsg }: { errMsg: string }) => {
			console.log(`插屏 广告错误：${errMsg}`);
			stopListening();
			this.OnInterstitialError();
			this.CreatInterstitialAd();
		};
		ad.onError(onError);
		ad.onClose(onClose);
		ad.show().then(
			() => this.OnInterstitialShow(),
			() => this.OnInterstitialShowError(),
		);
	}

	OnInterstitialShow(): void {
		engine.platform.console.warn("--------插屏广告显示");
		this.mAdParam?.BeginInterstitialEvent?.();
	}

	OnInterstitialClose(): void {
		engine.platform.console.warn("--------插屏广告关闭");
		this.mAdParam?.CloseInterstitialEvent?.();
		this.mAdParam = null;
	}

	OnInterstitialError(): void {
		engine.platform.console.warn("--------插屏广告错误");
		this.mAdParam?.ErrorInterstitialEvent?.();
		this.mAdParam = null;
	}

	/** Loads the ad and tries to show it again. Stops if `mAdParam` has changed during the loading. */
	async OnInterstitialShowError(): Promise<void> {
		engine.platform.console.warn("--------插屏广告显示错误");
		const ad = this.mAd;
		const param = this.mAdParam;
		// The error event may come before the rejection of `show()`. It has then cleared
		// `mAdParam`, and there is nothing left to retry.
		if (!ad || !param) return;

		try {
			await ad.load();
			if (this.mAdParam !== param) return;

			await ad.show();
			this.OnInterstitialShow();
		} catch {
			// Ignored here, because the ad's error event reports the same failure.
		}
	}
}
