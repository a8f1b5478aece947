import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { AdPositionData } from "@/Core/SDK/Base/VideoAd";
import { SDK } from "@/Core/SDK/SDK";
import type { EnumAdType } from "@/Datas/TableConfig";
import { logFailure } from "@/Engine/Log";
import { engine } from "@/Engine/Running";
import { EnumAdState } from "./EnumAdState";
import type { WatchAdParam } from "./WatchAdParam";

type ReportFunc = (adId: EnumAdType, state: EnumAdState, position: AdPositionData) => void;
type UploadFunc = (adId: EnumAdType, customParam: unknown) => Promise<unknown>;

/** One accepted wish. Each has a record of its own, since the next video may begin while this one's reward is on its way. */
interface RunningAd {
	/** Later ones have larger numbers. */
	number: number;
	mEvent: WatchAdParam;
	/** Where in the game it is shown. Both texts stay empty. */
	adReport: AdPositionData;
	mIsWatchVideoFinish: boolean;
}

/** Takes a rewarded video from the tap to the reward. What it needs of the game is registered at the start-up. */
export class ADManager {
	private mIsOpenAD = true;
	private readonly mFrequentTime_ms = 300;
	private mLastWatchRewardAdTimeStamp = 0;
	private mAdCount = 0;
	private mOriginMusicMuteState = false;
	/** Number of the video that the music is silent for. */
	private mMuteNumber = 0;
	private mReportDataFunc?: ReportFunc;
	private mUploadADFunc?: UploadFunc;
	private mResetTimeStamp?: () => Promise<boolean>;
	private mMsgFunc?: (text: string) => void;

	/** Without ads, whoever asks for one counts as having watched it. */
	set IsOpenAD(value: boolean) {
		this.mIsOpenAD = value;
	}

	RegisterMsgFunc(show: (text: string) => void): void {
		this.mMsgFunc = show;
	}

	RegisterReportDataFunc(report: ReportFunc): void {
		this.mReportDataFunc = report;
	}

	RegisterUploadADFunc(upload: UploadFunc): void {
		this.mUploadADFunc = upload;
	}

	/** Without a right clock there is no reward. */
	RegisterResetTimeStampFunc(reset: () => Promise<boolean>): void {
		this.mResetTimeStamp = reset;
	}

	WatchAd(event: WatchAdParam): void {
		const now = engine.platform.clock.now();
		const pause = now - this.mLastWatchRewardAdTimeStamp;
		// Below 0 the player has set the clock back.
		if (pause >= 0 && pause < this.mFrequentTime_ms) {
			this.mMsgFunc?.("点击广告过于频繁，稍候再试");
			return;
		}
		this.mLastWatchRewardAdTimeStamp = now;
		this.mAdCount++;
		const adReport = { adPosition: "", adPositionType: "" };
		this.show({ number: this.mAdCount, mEvent: event, adReport, mIsWatchVideoFinish: false });
	}

	private show(ad: RunningAd): void {
		if (!this.mIsOpenAD) {
			this.begin(ad);
			this.finish(ad);
			this.close(ad);
			return;
		}
		SDK.ShowRewardVideoAd({
			Data: ad.adReport,
			BeginVideoAdEvent: () => this.begin(ad),
			FinishVideoAdEvent: () => this.finish(ad),
			CloseVideoAdEvent: () => this.close(ad),
			ErrorVideoAdEvent: (code, msg) => this.fail(ad, code, msg),
			SkipVideoEvent: () => this.report(ad, EnumAdState.eSkip),
		});
	}

	private begin(ad: RunningAd): void {
		this.silenceMusic(ad);
		ad.mEvent.onBeginEvent?.();
		this.report(ad, EnumAdState.eStart);
	}

	private finish(ad: RunningAd): void {
		ad.mIsWatchVideoFinish = true;
		ad.mEvent.onFinishEvent?.();
		this.report(ad, EnumAdState.eFinish);
	}

	private async close(ad: RunningAd): Promise<void> {
		const isClockRight = await this.resetClock();
		this.restoreMusic(ad);
		if (!isClockRight) {
			this.mMsgFunc?.("[0]请求奖励失败，稍后再试：time");
			return;
		}
		ad.mEvent.onCloseEvent?.(ad.mIsWatchVideoFinish);
		if (ad.mIsWatchVideoFinish) {
			this.report(ad, EnumAdState.eCloseAdFinish);
			await this.reward(ad);
		} else {
			this.report(ad, EnumAdState.eCloseAdUnFinish);
			this.mMsgFunc?.("广告未看完，无法获得奖励");
		}
	}

	private fail(ad: RunningAd, code: unknown, msg: unknown): void {
		this.restoreMusic(ad);
		ad.mEvent.onErrorEvent?.(code, msg);
		this.report(ad, EnumAdState.eError);
		this.mMsgFunc?.(`[${code ?? ""}]广告获取失败:${msg ?? ""}`);
	}

	private async reward({ mEvent }: RunningAd): Promise<void> {
		if (!this.mUploadADFunc) return;

		const result = await this.mUploadADFunc(mEvent.adId, mEvent.resultCustomParam);
		mEvent.onResultCallbackEvent?.(result);
	}

	private async resetClock(): Promise<boolean> {
		try {
			return (await this.mResetTimeStamp?.()) ?? false;
		} catch (error) {
			logFailure("the clock after an ad", error);
			return false;
		}
	}

	private report({ mEvent, adReport }: RunningAd, state: EnumAdState): void {
		this.mReportDataFunc?.(mEvent.adId, state, adReport);
	}

	/** What the player had set is only known while no other video has silenced it. */
	private silenceMusic({ number }: RunningAd): void {
		if (!this.mMuteNumber) this.mOriginMusicMuteState = BFW.AudioMgr.Mute_Music;
		this.mMuteNumber = number;
		BFW.AudioMgr.Mute_Music = true;
	}

	/** A later video may be playing by now: then the music waits for its end. */
	private restoreMusic({ number }: RunningAd): void {
		if (!this.mMuteNumber || number < this.mMuteNumber) return;

		this.mMuteNumber = 0;
		BFW.AudioMgr.Mute_Music = this.mOriginMusicMuteState;
	}
}
