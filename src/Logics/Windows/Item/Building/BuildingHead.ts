import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import type { SkeletonPlayer } from "@/Engine/Animation/SkeletonPlayer";
import type { ProgressBar } from "@/Engine/Pictures/ProgressBar";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import type { StaffedBuilding } from "@/Logics/Games/Build/StaffedBuilding";
import { Managers } from "@/Logics/Managers/Managers";
import type { RedPointComponent } from "@/Logics/Managers/RedPointManager/Component/RedPointComponent";
import { M_BuildSkill } from "@/Logics/MVCS/Model/M_BuildSkill";

/** Speed of the experience bar, in full bars per second. An empty bar is full after 0.6 seconds. */
const BAR_SPEED = 100 / 60;

/** Parts that every window of a store or cave must have. */
export interface HeadView {
	Sprite_InfoSprite: Sprite;
	Label_LbInfoLv: Label;
	Label_LbInfoProgress: Label;
	ProgressBar_InfoProgress: ProgressBar;
	Node_SpineProgress: Node;
	Skeleton_SpineProgress: SkeletonPlayer;
	Node_SpineLevel: Node;
	Skeleton_SpineLevel: SkeletonPlayer;
	Label_LbRepeat: Label;
	Node_NdRepeatFalsh: Node;
	RedPointComponent_skillred: RedPointComponent;
}

/** Upper part of the window of a store or cave, with the building's level and experience. */
export class BuildingHead {
	private building!: StaffedBuilding;
	/** Value to which the experience bar moves, from 0 to 1. Null if the bar does not need to move. */
	private mTargetProgress: number | null = null;
	/** True while the experience bar fills up for a new level, and during the animations that follow. */
	private mIsUpLevelAction = false;
	private shownLevel = 0;

	constructor(private readonly view: HeadView) {}

	Show(building: StaffedBuilding): void {
		this.building = building;
		// Removes the notice about the finished building, because the player sees the building now.
		Managers.NoticeMgr.RemoveBuildStoreFinishNotice(building.id);
		this.UpdateInfo();
		this.UpdateLevelInfo();
	}

	UpdateInfo(): void {
		const { Sprite_InfoSprite, Label_LbRepeat, Node_NdRepeatFalsh } = this.view;
		const { icon, autoCount, autoTotal } = this.building;
		CommonHelper.SetSpriteFrame(Sprite_InfoSprite, icon);
		Label_LbRepeat.text = `${autoCount} / ${autoTotal}`;
		Node_NdRepeatFalsh.active = autoCount < autoTotal;
	}

	UpdateLevelInfo(): void {
		this.StopUpLevelAction();
		const { Label_LbInfoLv, ProgressBar_InfoProgress, RedPointComponent_skillred } = this.view;
		const { id, name, lvInfo } = this.building;
		this.shownLevel = lvInfo.lv;
		Label_LbInfoLv.text = `${name}${lvInfo.LvStr}`;
		ProgressBar_InfoProgress.fill = lvInfo.isMaxLevel ? 1 : lvInfo.ExpRate;
		this.showExp();
		RedPointComponent_skillred.RegisterWithId(EnumRedPointKey.eStoreSkill_Red, id);
		Get(M_BuildSkill).UpdateSkillRed(id);
	}

	/**
	 * Starts the movement of the experience bar. Call this after the experience of any building has changed: if several
	 * buildings change in one frame, the event names only one of them.
	 */
	UpdateExp(): void {
		const { lvInfo } = this.building;
		if (this.mIsUpLevelAction) return;

		this.mIsUpLevelAction = lvInfo.lv > this.shownLevel;
		this.mTargetProgress = this.mIsUpLevelAction ? 1 : lvInfo.ExpRate;
		if (!this.mIsUpLevelAction) this.showExp();
	}

	/**
	 * Moves the experience bar. `dt` is the time since the last frame, in seconds. Waits while the skill window is open.
	 */
	OnUpdate(dt: number): void {
		if (this.mTargetProgress === null || BFW.UIMgr.IsOpening(EnumWindowType.eStoreSkill)) return;

		const bar = this.view.ProgressBar_InfoProgress;
		bar.fill = Math.min(this.mTargetProgress, bar.fill + dt * BAR_SPEED);
		if (bar.fill < this.mTargetProgress) return;

		this.mTargetProgress = null;
		if (this.mIsUpLevelAction) this.UpLevelAction();
		else this.UpdateLevelInfo();
	}

	/** Stops the experience bar and hides the animations of a new level. */
	StopUpLevelAction(): void {
		this.mTargetProgress = null;
		this.mIsUpLevelAction = false;
		this.view.Node_SpineProgress.active = false;
		this.view.Node_SpineLevel.active = false;
	}

	OnSpecialFunctionClick(): void {
		BFW.UIMgr.Open(EnumWindowType.eStoreSkill, this.building.id);
	}

	ReaptTip(): void {
		const { autoTotal, autoCount } = this.building;
		Managers.FlutterMsgMgr.ShowOneInCenter(`可设置的自动生产位剩余${autoTotal - autoCount}个`);
	}

	private showExp(): void {
		const { lvInfo } = this.building;
		this.view.Label_LbInfoProgress.text = lvInfo.isMaxLevel ? "已满级" : lvInfo.ExpNumberStr;
	}

	/** Plays the animations of a new level: first on the experience bar, then in front of the window. */
	private UpLevelAction(): void {
		const { Node_SpineProgress, Skeleton_SpineProgress, Node_SpineLevel, Skeleton_SpineLevel } = this.view;
		Node_SpineProgress.active = true;
		Skeleton_SpineProgress.play("animation", false, () => {
			Node_SpineProgress.active = false;
			Node_SpineLevel.active = true;
			BFW.AudioMgr.PlayEffect(EnumAudioUrl.elevelup);
			Skeleton_SpineLevel.play("animation", false, () => this.UpdateLevelInfo());
		});
	}
}
