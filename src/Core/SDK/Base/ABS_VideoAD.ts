import { engine } from "@/Engine/Running";
import type { PlatformVideoAd, VideoAdParam } from "./VideoAd";

export enum EnumVideoADType {
	eRewardAd = "激励视频广告",
	eFullScreenAd = "全屏视频广告",
}

/** Slot that creates and shows video ads, one at a time. Uses the ad unit ids in turn. */
export abstract class ABS_VideoAD {
	private readonly mAdUnitIdList: readonly string[];
	private mAdIndex = 0;
	private mAdParam: VideoAdParam | null = null;
	private readonly mIsCreatOnlyOnce: boolean;
	protected mAd: PlatformVideoAd | null = null;

	constructor(adUnitIds: readonly string[] = []) {
		this.mAdUnitIdList = adUnitIds;
		this.mIsCreatOnlyOnce = adUnitIds.length === 1;
	}

	abstract get VideoType(): EnumVideoADType;
	/** Creates the platform's ad. Returns null if the platform can't create the ad. */
	protected abstract InnerCreatAd(adUnitId: string): PlatformVideoAd | null;
	/** Shows the current ad. `data` says where in the game the player asked for the ad. */
	protected abstract InnerShowAd(data: VideoAdParam["Data"]): void;

	CreateAd(): void {
		const { console } = engine.platform;
		const adUnitId = this.mAdUnitIdList[this.mAdIndex];
		if (this.mAdUnitIdList.length > 0) this.mAdIndex = (this.mAdIndex + 1) % this.mAdUnitIdList.length;
		if (!adUnitId) {
			// Only a warning, because some platforms have no video ads.
			console.warn(`--------不存在AdUnitId，无法创建${this.VideoType}广告`);
			return;
		}
		console.warn(`--------创建${this.VideoType}广告`);
		this.mAd = this.InnerCreatAd(adUnitId);
	}

	/** Shows the ad and reports its events to `param`. If there is no ad, calls no callback. */
	ShowAd(param: VideoAdParam): void {
		const ad = this.mAd;
		if (!ad) {
			engine.platform.console.error(`不存在${this.VideoType}广告`);
			return;
		}
		this.mAdParam = param;
		ad.OnBegin?.(() => this.OnVideoBegin());
		ad.OnFinish?.(() => this.OnVideoFinish());
		ad.OnClose?.(() => this.OnVideoClose());
		ad.OnError?.((code, msg) => this.OnVideoError(code, msg));
		ad.OnClick?.(() => this.OnVideoClick());
		ad.OnSkip?.(() => this.OnVideoSkip());
		this.InnerShowAd(param.Data);
	}

	OnVideoBegin(): void {
		this.warn("开始播放");
		this.mAdParam?.BeginVideoAdEvent?.();
		this.mAd?.OffBegin?.();
	}

	OnVideoFinish(): void {
		this.warn("结束播放");
		this.mAdParam?.FinishVideoAdEvent?.();
		this.mAd?.OffFinish?.();
	}

	OnVideoClose(): void {
		this.warn("关闭播放");
		this.mAdParam?.CloseVideoAdEvent?.();
		this.endShow();
	}

	OnVideoError(code: unknown, msg: unknown): void {
		engine.platform.console.error(`--------${this.VideoType}播放错误Code：<${code}>,错误Msg：<${msg}>`);
		this.mAdParam?.ErrorVideoAdEvent?.(code, msg);
		this.endShow();
	}

	OnVideoClick(): void {
		this.warn("点击广告");
		this.mAdParam?.ClickVideoEvent?.();
		this.mAd?.OffClick?.();
	}

	OnVideoSkip(): void {
		this.warn("跳过播放");
		this.mAdParam?.SkipVideoEvent?.();
		this.mAd?.OffSkip?.();
	}

	/** Stops listening for close and error events, because only the first one counts. Creates the next ad if needed. */
	private endShow(): void {
		this.mAd?.OffClose?.();
		this.mAd?.OffError?.();
		this.mAdParam = null;
		if (!this.mIsCreatOnlyOnce) this.CreateAd();
	}

	private warn(text: string): void {
		engine.platform.console.warn(`--------${this.VideoType}${text}`);
	}
}
