/*
 * Fills the slots of the SDK with the general mini-game parts, most of which only warn or return
 * default answers. `Share` and `Rank` are null until `Init` has run.
 */
import type { ISDKRank } from "../../Base/parts";
import { ABS_MiniSDK } from "../ABS/ABS_MiniSDK";
import type { ABS_MiniShare } from "../ABS/ABS_MiniShare";
import { MiniBannerAD } from "./MiniBannerAD";
import { MiniEvent } from "./MiniEvent";
import { MiniExtend } from "./MiniExtend";
import { MiniLogin } from "./MiniLogin";
import { MiniMobile } from "./MiniMobile";
import { MiniRank } from "./MiniRank";
import { MiniShare } from "./MiniShare";
import { MiniVideoAD } from "./MiniVideoAD";

/** SDK for mini-game platforms without an SDK of their own. Base class of the other mini-game SDKs. */
export class MiniSDK extends ABS_MiniSDK {
	protected mShare: ABS_MiniShare | null = null;
	protected mRank: ISDKRank | null = null;

	override async Init(): Promise<void> {
		this.mLogin = new MiniLogin();
		this.mEvent = new MiniEvent();
		this.mMobile = new MiniMobile();
		// Must come after the creation of the event part, which removes earlier listeners and
		// would also remove the one that waits for the player's return from a share.
		this.mShare = new MiniShare();
		this.mRank = new MiniRank();
		// Both slots hold the same object, so full-screen and rewarded ads share their state and
		// handlers.
		this.mFullVideoAD = this.mRewardVideoAD = new MiniVideoAD();
		this.mBannerAD = new MiniBannerAD();
		this.ChangeExtend(MiniExtend);
	}

	override get Share(): ABS_MiniShare | null {
		return this.mShare;
	}

	override get Rank(): ISDKRank | null {
		return this.mRank;
	}
}
