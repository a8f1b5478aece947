import type { Button } from "@/Components/Button/Button";
import { dropStamp } from "@/Components/Other/dropStamp";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";
import { EnumItemEvent } from "@/Logics/Defines/EnumItemEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import type { BuildStoreSkill } from "@/Logics/Games/Build/BuildStoreSkill";
import { M_BuildSkill } from "@/Logics/MVCS/Model/M_BuildSkill";

/** Row for one skill of a store or cave: active, for sale, or locked. */
export class WinStoreSkillListItem extends Component {
	@stored sp_icon!: Sprite;
	/** Frame of the icon. Has another colour if the skill is active. */
	@stored sp_quality!: StateSpriteFrame;
	@stored lb_info!: Label;
	@stored lb_cost!: Label;
	@stored btn_active!: Button;
	@stored nd_red!: Node;
	@stored nd_active!: Node;
	@stored nd_ligth!: Node;
	@stored nd_unlock!: Node;
	@stored nd_lock!: Node;
	@stored lb_unlock!: Label;

	private data: BuildStoreSkill | null = null;
	/** True while a purchase is running. Further taps are ignored, so that the player pays only once. */
	private isBuying = false;

	override onLoad(): void {
		this.btn_active.on("click", this.OnActiveClick, this);
	}

	override onEnable(): void {
		BFW.EventMgr.On(EnumItemEvent.eItemChange + EnumItemType.eGold, this.UpdateRed, this);
		this.UpdateRed();
	}

	override onDisable(): void {
		BFW.EventMgr.OffTarget(this);
	}

	/** Shows a skill. `isNext` is true for the first locked skill. Only this skill shows the required building level. */
	Show(skill: BuildStoreSkill, isNext: boolean): void {
		this.data = skill;
		const { isActive } = skill;
		const isReached = skill.GetIsLock();
		this.lb_info.text = skill.SkillDes();
		this.lb_cost.text = String(skill.cost[1]);
		this.lb_unlock.text = isNext ? skill.UnLockDes() : "";
		CommonHelper.SetSpriteFrame(this.sp_icon, skill.config.icon);
		this.sp_quality.state = isActive ? "active" : "idle";
		this.nd_active.active = isActive;
		this.nd_ligth.active = isActive;
		this.btn_active.node.active = isReached && !isActive;
		this.nd_unlock.active = !isReached;
		this.nd_lock.x = isNext ? 108 : 236;
		this.UpdateRed();
	}

	private UpdateRed(): void {
		this.nd_red.active = this.data?.CanActive() ?? false;
	}

	private async OnActiveClick(): Promise<void> {
		const { data: skill, btn_active } = this;
		if (!skill || this.isBuying || skill.isActive || !skill.CanActive(true)) return;

		this.isBuying = true;
		const { IsSuccess } = await Get(M_BuildSkill).ActiveSkill(skill.buildId, skill.index);
		this.isBuying = false;
		if (!IsSuccess) return;

		BFW.AudioMgr.PlayEffect(EnumAudioUrl.eskillLevle);
		CommonHelper.ShowReduceItemTip(btn_active.node, ...skill.cost);
		if (this.data === skill) dropStamp(this.nd_active);
	}
}
