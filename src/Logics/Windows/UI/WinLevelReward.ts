/*
 * Runs the level-up celebration as one timed sequence. Opening hides the close button and the
 * reward panel, then starts `PlayShow`, which swaps the level icons, waits, uncovers the reward
 * cells one by one and shows the close button last. `OnOpen` does not await this sequence, so a
 * counter that `OnClose` also raises tells a running sequence that it is out of date.
 */
import { showRows } from "@/Components/Other/showRows";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { tween } from "@/Engine/Tween/Tween";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { M_Global } from "@/Logics/MVCS/Model/M_Global";
import type { WinLevelRewardBehavior } from "../Behavior/WinLevelRewardBehavior";

/** Up to `IN_ONE_ROW` rewards stand in one row. More rewards stand in rows of `IN_ROW`. */
const IN_ONE_ROW = 5;
const IN_ROW = 3;
const REWARD_INTERVAL_S = 0.1;

/** Window that celebrates the player's new title, and shows the rewards for the new level. */
@BFW.Decorator.RegisterWindow
export class WinLevelReward extends BFW_Window<WinLevelRewardBehavior> {
	protected override mKey: string = EnumWindowType.eLevelReward;
	protected override mLayerType = EnumWindowLayerType.eThirdFixedUI;
	/** Number of openings and closings of the window. `PlayShow` stops when this number changes. */
	private mShows = 0;

	override OnLoad(): void {
		this.onTap(this.Behavior.Button_close, this.close);
	}

	override OnOpen(): void {
		this.Behavior.Button_close.node.active = false;
		this.Behavior.Node_buttom.active = false;
		this.PlayShow();
		BFW.AudioMgr.PlayEffect(EnumAudioUrl.elevelup);
	}

	override OnClose(): void {
		this.mShows++;
	}

	private async PlayShow(): Promise<void> {
		// Keeps this run's own number. The first opening raises the counter to 1 and closing
		// raises it to 2, so a run that holds 1 stops after its current wait. A second opening
		// holds 3.
		const show = ++this.mShows;
		this.ChangeTitle();
		await engine.waits.wait(0.2);
		if (show !== this.mShows) return;

		this.Behavior.Node_buttom.active = true;
		const cells = this.fillCells();
		// Hides all cells before the first wait, so that the next loop can uncover them one at a
		// time. Five rewards take about 0.5 s.
		for (const { node } of cells) node.active = false;
		for (const { node } of cells) {
			node.active = true;
			await engine.waits.wait(REWARD_INTERVAL_S);
			if (show !== this.mShows) return;
		}
		Get(C_Global).UpdateMoney();
		this.Behavior.Button_close.node.active = true;
	}

	/** Plays the animation that replaces the icon of the old player level with the icon of the new level. */
	private ChangeTitle(): void {
		const { Node_center, Node_light, Node_words, RichText_lv } = this.Behavior;
		const { LevelIconComponent_icon1, LevelIconComponent_icon2 } = this.Behavior;
		const { Lv, LvStr } = Get(M_Global);
		// Level 1 has no level below it, so both icons then show level 1. At level 8 the first
		// icon shows 7.
		LevelIconComponent_icon1.ShowIcon(Math.max(1, Lv.lv - 1));
		LevelIconComponent_icon2.ShowIcon(Lv.lv);
		Node_center.setScale(1);
		Node_words.active = false;
		Node_light.active = false;

		const [before, after] = [LevelIconComponent_icon1.node, LevelIconComponent_icon2.node];
		after.opacity = 0;
		before.opacity = 255;
		before.setScale(0.7);
		// A tween left from an earlier opening would go on changing the scale and opacity that
		// were just set.
		engine.tweens.stopAllOf(before);
		engine.tweens.stopAllOf(after);
		// The words appear after 0.5 s (0.2 + 0.2 + 0.1). `PlayShow` waits only 0.2 s, so the
		// first rewards appear while this animation still runs.
		tween(before)
			.to(0.2, { scale: 0.5 })
			.call(() => {
				Node_light.active = true;
				tween(after).to(0.2, { opacity: 255 }).start();
			})
			.to(0.2, { scale: 2, opacity: 0 })
			.delay(0.1)
			.call(() => {
				RichText_lv.text = `恭喜您提升至<color=#3fff83>【${LvStr}】</c>`;
				Node_words.active = true;
			})
			.start();
	}

	private fillCells() {
		const { Node_reward, Layout_reward, ItemComponent_rewardItem, Node_dusk } = this.Behavior;
		const rewards = Get(C_Global).GetLvReward();
		const columns = rewards.length > IN_ONE_ROW ? IN_ROW : rewards.length;
		const { width, height } = ItemComponent_rewardItem.node;
		Layout_reward.columns = columns;
		// The last column has no gap after it, so one spacing is taken off. Three columns of width
		// 100 with a spacing of 20 give 340.
		Node_reward.width = columns * (width + Layout_reward.spacingX) - Layout_reward.spacingX;
		// Seven rewards stand in three columns and need three rows. An empty list has 0 columns,
		// and the divisor 1 then gives 0 rows instead of NaN.
		Node_dusk.height = 244 + height * Math.ceil(rewards.length / (columns || 1));
		const list = { template: ItemComponent_rewardItem, parent: Node_reward, name: "rewardItem" };
		return showRows(list, rewards, (cell, item) => cell.Show(item, true, "X"));
	}
}
