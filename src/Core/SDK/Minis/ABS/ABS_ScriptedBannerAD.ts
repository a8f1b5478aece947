import { engine } from "@/Engine/Running";
import { MiniBannerAD } from "../Common/MiniBannerAD";
import type { Banner, BannerStyle, MiniGameApi } from "./MiniGameApi";

const THREE_MINUTES = 180_000;

/** Shows the banners of a mini-game platform in turn. `HideAd` replaces a banner that is older than `mReloadAdTime`. */
export abstract class ABS_ScriptedBannerAD extends MiniBannerAD {
	private readonly mAdUnitIdList: readonly string[];
	private readonly mAdList: Banner[];
	private readonly mReloadAdTimeStampList: number[];
	/** Index of the banner that `HideAd` hides. */
	private mAdIndex = 0;
	private readonly mReloadAdTime: number;

	constructor(adUnitIds: readonly string[] = [], reloadTime = THREE_MINUTES) {
		super();
		this.mAdUnitIdList = adUnitIds;
		this.mReloadAdTime = adUnitIds.length > 0 ? reloadTime : 0;
		this.mAdList = adUnitIds.map((id) => this.CreatBannerAd(id));
		this.mReloadAdTimeStampList = adUnitIds.map(() => engine.platform.clock.now());
	}

	protected abstract get Api(): MiniGameApi;
	/** Returns the position and width of a new banner. `top` is corrected when the banner's height is known. */
	protected abstract styleIn(windowWidth: number, windowHeight: number): BannerStyle;

	/** Creates a banner and moves it to the lower edge of the window. */
	CreatBannerAd(adUnitId: string): Banner {
		const { console } = engine.platform;
		console.warn("创建Banner");
		const { windowWidth, windowHeight } = this.Api.getSystemInfoSync();
		const banner = this.Api.createBannerAd({ adUnitId, style: this.styleIn(windowWidth, windowHeight) });
		banner.onResize(({ height }) => {
			banner.style.top = windowHeight - height;
		});
		banner.onError((...values) => console.error(...values));
		return banner;
	}

	/** Shows the next banner. Does not hide the previous banner; call `HideAd` before. */
	override ShowAd(): void {
		if (!this.hasBanner()) return;

		this.mAdIndex = (this.mAdIndex + 1) % this.mAdList.length;
		this.mAdList[this.mAdIndex].show().catch((error) => engine.platform.console.error("广告组件出现问题", error));
	}

	override HideAd(): void {
		if (!this.hasBanner()) return;

		const index = this.mAdIndex;
		this.mAdList[index].hide();
		const now = engine.platform.clock.now();
		if (now - this.mReloadAdTimeStampList[index] < this.mReloadAdTime) return;

		this.mAdList[index] = this.CreatBannerAd(this.mAdUnitIdList[index]);
		this.mReloadAdTimeStampList[index] = now;
	}

	private hasBanner(): boolean {
		if (this.mAdList.length === 0) engine.platform.console.warn("不存在Banner广告");
		return this.mAdList.length > 0;
	}
}
