import { buildPart } from "../ABS/buildPart";
import { MiniSDK } from "../Common/MiniSDK";
import { QVBannerAD } from "./QVBannerAD";
import { QVEvent } from "./QVEvent";
import { QVFavoriteGuide } from "./QVFavoriteGuide";
import { QVLogin } from "./QVLogin";
import { QVMobile } from "./QVMobile";
import { QVMoreGameButton } from "./QVMoreGameButton";
import { QVRecordVideo } from "./QVRecordVideo";
import { QVRewardedVideoAD } from "./QVRewardedVideoAD";
import { QVShare } from "./QVShare";

/** SDK of the Pemrick mini-game platform. */
export class QVSDK extends MiniSDK {
	/** Null if the platform can't record the screen. */
	RecordVideo: QVRecordVideo | null = null;
	MoreGameButton: QVMoreGameButton | null = null;
	FavoriteGuide: QVFavoriteGuide | null = null;

	/**
	 * Creates the platform's parts. `mEvent` must be created before `mShare`. Otherwise `mEvent` would remove the
	 * listener with which `mShare` notices the player's return.
	 */
	override async Init(): Promise<void> {
		await super.Init();
		const { IsForceLogin, ShareSetting: share, AdSetting: ads, MoreGameOption } = this.Config?.Mini?.QV ?? {};
		const { WithShareTicket, RightTopShareCallback, ShareSuccessTime } = share ?? {};
		this.mLogin = new QVLogin(IsForceLogin);
		this.mEvent = new QVEvent();
		this.mMobile = new QVMobile();
		const createShare = () => new QVShare(WithShareTicket, RightTopShareCallback, ShareSuccessTime);
		this.mShare = buildPart("sharing", createShare, this.mShare);
		this.mFullVideoAD = this.mRewardVideoAD = new QVRewardedVideoAD(ads?.RewardVideoAdUnitIdList);
		this.mBannerAD = buildPart("banners", () => new QVBannerAD(ads?.BannerVideoAdUnitIdList), this.mBannerAD);
		this.RecordVideo = buildPart("screen recording", () => new QVRecordVideo(), null);
		this.MoreGameButton = new QVMoreGameButton(MoreGameOption);
		this.FavoriteGuide = new QVFavoriteGuide();
	}
}
