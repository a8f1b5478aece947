import { ABS_MiniShare, type PlatformShare } from "../ABS/ABS_MiniShare";

/** Nothing is shared, and it counts as done at once. */
export class MiniShare extends ABS_MiniShare {
	protected override CreatShare(): PlatformShare {
		return { ShareAppMessage: () => this.AnswerShare(true) };
	}
}
