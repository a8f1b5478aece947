/*
 * Assembles the platform's parts after the common set-up and stores them in the fields through
 * which the game reaches them. Settings come from the `WX` section of the configuration.
 */
import { buildPart } from "../ABS/buildPart";
import { MiniSDK } from "../Common/MiniSDK";
import { WXBannerAD } from "./WXBannerAD";
import { WXEvent } from "./WXEvent";
import { WXInterstitialAD } from "./WXInterstitialAD";
import { WXLogin } from "./WXLogin";
import { WXMobile } from "./WXMobile";
import { WXRank } from "./WXRank";
import { WXRewardedVideoAD } from "./WXRewardedVideoAD";
import { WXShare } from "./WXShare";

/** SDK of the WX mini-game platform. */
export class WXSDK extends MiniSDK {
	InterstitialAD: WXInterstitialAD | null = null;

	/**
	 * Creates the platform's parts. `mEvent` must be created before `mShare`, because creating `mEvent` removes all
	 * earlier listeners to the events "show" and "hide".
	 */
	override async Init(): Promise<void> {
		await super.Init();
		// Each level of the configuration may be missing. The settings are then undefined, so the
		// default values of the constructors apply. `WXInterstitialAD`, for example, gets an empty
		// id and creates no ad.
		const { ShareSetting: share, AdSetting: ads } = this.Config?.Mini?.WX ?? {};
		const { WithShareTicket, RightTopShareCallback, ShareSuccessTime } = share ?? {};
		this.mLogin = new WXLogin();
		this.mEvent = new WXEvent();
		this.mMobile = new WXMobile();
		const createShare = () => new WXShare(WithShareTicket, RightTopShareCallback, ShareSuccessTime);
		// Hands over the sharing part held so far as well, so the common set-up has to run before
		// this.
		this.mShare = buildPart("sharing", createShare, this.mShare);
		this.mBannerAD = buildPart("banners", () => new WXBannerAD(ads?.BannerVideoAdUnitIdList), this.mBannerAD);
		// Both fields hold the same object, so full-screen and rewarded videos share its state.
		this.mFullVideoAD = this.mRewardVideoAD = new WXRewardedVideoAD(ads?.RewardVideoAdUnitIdList);
		const createInterstitial = () => new WXInterstitialAD(ads?.InterstitialAdUnitId);
		this.InterstitialAD = buildPart("interstitial ads", createInterstitial, null);
		this.mRank = new WXRank();
	}
}
