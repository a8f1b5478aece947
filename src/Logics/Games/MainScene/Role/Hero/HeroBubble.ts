import { EnumConfig } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Util_Random } from "@/Utils/Util_Random";
import type { Hero } from "./Hero";

/** What a hero tells on his way: first how it was where he comes from, then again and again what he wishes for. */
export class HeroBubble {
	/** Since the sequence began. */
	private mShowEmojiCount = 0;
	/** Seconds until the bubble comes or goes; below 0 it does neither. */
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
		if (this.mShowEmojiCount === 1 && this.lookBack()) return;

		const [next] = this.mHero.CurTargetEventList;
		if (next) this.mHero.ShowTargetBubble(next);
		else this.mHero.ShowExpression(false);
	}

	/** A wish that he has just got, or what he thinks of his last visit; false when there is neither. */
	private lookBack(): boolean {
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
