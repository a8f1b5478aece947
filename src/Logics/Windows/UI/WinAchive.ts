/*
 * Shows the statue's level, one tab for each statue level, and the achievements of the chosen tab.
 * The data comes from `M_Achievement`; the window itself keeps only the chosen index and the
 * sorted list on display. `OnOpen` draws everything and then listens for two events: changed data
 * redraws the list, and a new level redraws the tabs and plays the animation. Each tab gets the
 * window in `Show`, so it can call `ChooseBuild`.
 */
import { showRows } from "@/Components/Other/showRows";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumBuild, EnumWindowType, TAchievementLevelInfo } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { claimableFirst } from "@/Logics/Commons/claimableFirst";
import type { Level } from "@/Logics/Commons/Level";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { Managers } from "@/Logics/Managers/Managers";
import { C_Achievement } from "@/Logics/MVCS/Control/C_Achievement";
import { type AchievementItemInfo, M_Achievement } from "@/Logics/MVCS/Model/M_Achievement";
import type { WinAchiveBehavior } from "../Behavior/WinAchiveBehavior";
import { AchiveListItem } from "../Item/achive/AchiveListItem";

/** Window of the hero statue, with the statue's level and the achievements. */
@BFW.Decorator.RegisterWindow
export class WinAchive extends BFW_Window<WinAchiveBehavior> {
	protected override mKey: string = EnumWindowType.eAchive;
	/** Index of the statue level whose achievements are listed. -1 before the first opening. */
	chooseIndex = -1;
	/**
	 * Achievements in the order of the rows. The row callback reads this field by index, so a new
	 * list must be followed by `ResetData`.
	 */
	private taskInfo: AchievementItemInfo[] = [];

	override OnLoad(): void {
		const { ScrollViewLayout_list, ItemValueComponent_exp, Button_Close } = this.Behavior;
		ScrollViewLayout_list.RegisterUpdateItemCb(AchiveListItem, (row, index) => row.Show(this.taskInfo[index]));
		// `RiseLevel` does not touch the maximum of the experience bar. The new maximum is set
		// here, by the callback of the bar's animation.
		ItemValueComponent_exp.SetAnimCallBack(() => this.UpdateLevel());
		this.onTap(Button_Close, this.close);
	}

	override OnOpen(): void {
		// If the window was closed during the level animation, this node is still visible.
		this.Behavior.Node_SpineLevel.active = false;
		Managers.NoticeMgr.RemoveBuildStoreFinishNotice(EnumBuild.eYingXiongDiaoXiang);
		// Levels count from 1 and tabs from 0, so a statue of level 2 opens tab 1. Later openings
		// keep the tab that was chosen last.
		if (this.chooseIndex < 0) this.chooseIndex = this.level.lv - 1;
		this.UpdateUI();
		this.UpdateLevel();
		this.onEvent(EnumGlobalEvent.eAchievementDataUpdate, this.UpdateTask);
		this.onEvent(EnumGlobalEvent.eUpdateAchivementLevel, this.RiseLevel);
	}

	ChooseBuild(index: number): void {
		// A tap on the current tab changes nothing, so the list keeps its scroll position.
		if (index === this.chooseIndex) return;

		this.chooseIndex = index;
		this.UpdateUI();
		// Comes after `UpdateUI`, which has by then given the list its new rows. An update through
		// the event does not scroll to the top.
		this.Behavior.ScrollViewLayout_list.ScrollToIndex(0);
	}

	private UpdateUI(): void {
		// Table rows are numbered from 1, so index 0 reads row 1.
		CommonHelper.SetSpriteFrame(this.Behavior.Sprite_icon, TAchievementLevelInfo.row(this.chooseIndex + 1).icon);
		this.UpdateBuild();
		this.UpdateTask();
	}

	/** Shows the statue's level, and the experience that the next level needs. */
	private UpdateLevel(): void {
		this.Behavior.ItemValueComponent_exp.SetMaxVal(this.level.needUpgradeExp);
		this.Behavior.Label_lv.text = `英雄雕像${this.level.LvStr}`;
	}

	/** Shows the statue's new level, with a sound and an animation. */
	private RiseLevel(): void {
		const { Node_SpineLevel, Skeleton_SpineLevel } = this.Behavior;
		// The tabs depend on the level and are redrawn, but `chooseIndex` stays, so the player
		// keeps looking at the same list.
		this.UpdateBuild();
		BFW.AudioMgr.PlayEffect(EnumAudioUrl.elevelup);
		Node_SpineLevel.active = true;
		Skeleton_SpineLevel.play("animation", false, () => {
			Node_SpineLevel.active = false;
		});
	}

	private UpdateBuild(): void {
		const { Label_lv, Sprite_bar, Node_build, AchiveBuildItem_buildItem } = this.Behavior;
		const { lv, LvStr, isMaxLevel } = this.level;
		Label_lv.text = `英雄雕像${LvStr}`;
		// At the highest level there is no next goal, so the parent of the bar is hidden along
		// with it.
		if (Sprite_bar.node.parent) Sprite_bar.node.parent.active = !isMaxLevel;

		const levels = TAchievementLevelInfo.rows();
		const list = { template: AchiveBuildItem_buildItem, parent: Node_build, name: "buildItem" };
		showRows(list, levels, (tab, _level, index) => tab.Show(index, lv, this));
	}

	private UpdateTask(): void {
		const level = this.chooseIndex + 1;
		// The sorted order decides which achievement each row shows.
		this.taskInfo = Get(M_Achievement).GetItemInfoByLevel(level).sort(claimableFirst);
		this.Behavior.Label_task.text = Get(C_Achievement).GetAchiveTaskStr(level);
		this.Behavior.ScrollViewLayout_list.ResetData(this.taskInfo.length);
	}

	/**
	 * Read from the model on each use, so that the methods above see the new level right after a
	 * rise.
	 */
	private get level(): Level {
		return Get(M_Achievement).build.lvInfo;
	}
}
