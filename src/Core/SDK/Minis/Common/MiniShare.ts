import { ABS_MiniShare, type PlatformShare } from "../ABS/ABS_MiniShare";

/**
 * Sharing for mini-game platforms that the game has no special code for. Shares nothing, but reports each share as
 * done.
 */
export class MiniShare extends ABS_MiniShare {
	protected override CreatShare(): PlatformShare {
		return { ShareAppMessage: () => this.AnswerShare(true) };
	}
}
