import { ABS_MiniShare, type PlatformShare } from "../ABS/ABS_MiniShare";

/** Sharing for mini-game platforms without an SDK of their own. Shares nothing, but reports success. */
export class MiniShare extends ABS_MiniShare {
	protected override CreatShare(): PlatformShare {
		return { ShareAppMessage: () => this.AnswerShare(true) };
	}
}
