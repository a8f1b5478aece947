import { ABS_MiniShare, type PlatformShare } from "../ABS/ABS_MiniShare";

/** Default sharing of the mini-game SDKs. Shares nothing, but reports success. */
export class MiniShare extends ABS_MiniShare {
	protected override CreatShare(): PlatformShare {
		return { ShareAppMessage: () => this.AnswerShare(true) };
	}
}
