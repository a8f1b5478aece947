import { EnumConfig } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Util_Random } from "@/Utils/Util_Random";
import type { Hero } from "./Hero";

/** Controls the bubble that appears above a walking hero from time to time. */
export class HeroBubble {
	/** Number of bubbles shown since the last `Restart`. */
	private mShowEmojiCount = 0;
	/** Time until the bubble appears or disappears, in seconds. Negative while the bubble is stopped. */
	private mEmojiTimer = 0;

	constructor(private readonly mHero: Hero) {}

	Restart(): void {
		this.mShowEmojiCount = 0;
		this.mEmojiTimer = 0;
	}

	Stop(): void {
		this.mShowEmojiCount = 0;
		this.mEmojiTimer = -1;
	}

	UpdateBubble(dt: number): void {
		const view = this.mHero.Behavior;
		if (this.mEmojiTimer < 0 || !view) return;

		this.mEmojiTimer -= dt;
		if (this.mEmojiTimer >= 0) return;

		if (view.IsShowBubble) {
			view.HideBubble();
			const [shortest, longest] = CommonHelper.GetTableConfig(EnumConfig.emoji_hide_time);
			this.mEmojiTimer = Util_Random.RangeFloat(shortest, longest);
		} else {
			this.mEmojiTimer = CommonHelper.GetTableConfig(EnumConfig.emoji_show_time);
			this.ShowSequenceBubble();
		}
	}

	private ShowSequenceBubble(): void {
		this.mShowEmojiCount++;
		if (this.mShowEmojiCount === 1 && this.showNewWishOrLastVisit()) return;

		const [next] = this.mHero.CurTargetEventList;
		if (next) this.mHero.ShowTargetBubble(next);
		else this.mHero.ShowExpression(false);
	}

	/** Shows the hero's new wish or the result of the last visit. Returns false if there is neither. */
	private showNewWishOrLastVisit(): boolean {
		const { NewTargetEvent, LastTargetEventList } = this.mHero;
		if (NewTargetEvent) {
			this.mHero.ShowExtraTargetBubble(NewTargetEvent);
			return true;
		}
		if (LastTargetEventList.length === 0) return false;

		const missed = LastTargetEventList.find(({ isHappy }) => !isHappy);
		if (missed) this.mHero.ShowTargetBubble(missed, true);
		else this.mHero.ShowExpression(false);
		return true;
	}
}
