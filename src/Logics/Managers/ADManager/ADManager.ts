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

/** Video that is shown or whose reward has not arrived yet. There can be several at the same time. */
interface RunningAd {
	/** Number of the video. Later videos have higher numbers. */
	number: number;
	mEvent: WatchAdParam;
	/** Describes where in the game the ad is shown. At present, both texts are always empty. */
	adReport: AdPositionData;
	mIsWatchVideoFinish: boolean;
}

/** Shows rewarded videos and requests their rewards. Uses functions that `UpdateAdRegisterFunc` registers. */
export class ADManager {
	private mIsOpenAD = true;
	private readonly mFrequentTime_ms = 300;
	private mLastWatchRewardAdTimeStamp = 0;
	private mAdCount = 0;
	private mOriginMusicMuteState = false;
	/** Number of the video for which the music is muted. 0 if no video mutes the music. */
	private mMuteNumber = 0;
	private mReportDataFunc?: ReportFunc;
	private mUploadADFunc?: UploadFunc;
	private mResetTimeStamp?: () => Promise<boolean>;
	private mMsgFunc?: (text: string) => void;

	/** Turns ads on or off. While ads are off, the player gets the reward without watching a video. */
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

	/**
	 * Registers the function that corrects the game clock after a video. If the function returns false, the player gets
	 * no reward.
	 */
	RegisterResetTimeStampFunc(reset: () => Promise<boolean>): void {
		this.mResetTimeStamp = reset;
	}

	WatchAd(event: WatchAdParam): void {
		const now = engine.platform.clock.now();
		const pause = now - this.mLastWatchRewardAdTimeStamp;
		// `pause` is below 0 if the player has set the device clock back.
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
		this.muteMusic(ad);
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
			logFailure("correcting the game clock after an ad", error);
			return false;
		}
	}

	private report({ mEvent, adReport }: RunningAd, state: EnumAdState): void {
		this.mReportDataFunc?.(mEvent.adId, state, adReport);
	}

	/** Mutes the music during a video, and remembers the player's own setting. */
	private muteMusic({ number }: RunningAd): void {
		if (!this.mMuteNumber) this.mOriginMusicMuteState = BFW.AudioMgr.Mute_Music;
		this.mMuteNumber = number;
		BFW.AudioMgr.Mute_Music = true;
	}

	/** Restores the player's own music setting. Does nothing while a later video is playing. */
	private restoreMusic({ number }: RunningAd): void {
		if (!this.mMuteNumber || number < this.mMuteNumber) return;

		this.mMuteNumber = 0;
		BFW.AudioMgr.Mute_Music = this.mOriginMusicMuteState;
	}
}
