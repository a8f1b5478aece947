import { ABS_MiniShare, type PlatformShare } from "../ABS/ABS_MiniShare";

/** Shares nothing, but immediately reports every share as done. */
export class MiniShare extends ABS_MiniShare {
	protected override CreatShare(): PlatformShare {
		return { ShareAppMessage: () => this.AnswerShare(true) };
	}
}
