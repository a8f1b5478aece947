import { engine } from "@/Engine/Running";
import type { PlatformVideoAd, VideoAdParam } from "./VideoAd";

export enum EnumVideoADType {
	eRewardAd = "激励视频广告",
	eFullScreenAd = "全屏视频广告",
}

/**
 * A place for one kind of video ad. It holds one ad at a time and shows it to one caller at a time.
 * With several ad-unit ids it takes the next one for each new ad; with a single one it keeps its ad for ever.
 */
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
	/** None when the platform cannot make one. */
	protected abstract InnerCreatAd(adUnitId: string): PlatformVideoAd | null;
	/** Shows the ad that there is; `data` comes from the caller. */
	protected abstract InnerShowAd(data: VideoAdParam["Data"]): void;

	CreateAd(): void {
		const { console } = engine.platform;
		const adUnitId = this.mAdUnitIdList[this.mAdIndex];
		if (this.mAdUnitIdList.length > 0) this.mAdIndex = (this.mAdIndex + 1) % this.mAdUnitIdList.length;
		if (!adUnitId) {
			// A platform without video ads, such as the browser, is no fault.
			console.warn(`--------不存在AdUnitId，无法创建${this.VideoType}广告`);
			return;
		}
		console.warn(`--------创建${this.VideoType}广告`);
		this.mAd = this.InnerCreatAd(adUnitId);
	}

	/** The outcome comes through the events of `param`. Without an ad none of them is called. */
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

	/** After a close no error follows, and the other way round. */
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
