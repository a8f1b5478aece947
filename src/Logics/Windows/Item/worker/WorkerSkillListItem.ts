/*
 * Draws one skill of a worker and handles the taps on its buttons. Show stores the skill, the
 * worker and the index, and the click handlers read these fields, so it must run before a tap. A
 * successful raise goes through the worker model, then plays a sound and a flash and draws the row
 * again. If the skill cannot be raised, the tap opens the ad window for the price's item instead.
 */
import type { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumSystem, EnumWindowType, TItem, TSystem } from "@/Datas/TableConfig";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { type Tween, tween } from "@/Engine/Tween/Tween";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import type { WorkerSkill } from "@/Logics/Games/Worker/WorkerSkill";
import { Managers } from "@/Logics/Managers/Managers";
import { M_Worker } from "@/Logics/MVCS/Model/M_Worker";
import { Util_String } from "@/Utils/Util_String";

const [ENOUGH_COLOUR, MISSING_COLOUR] = [0x4f2b1c, 0xff3f68];

/** Row for one skill of a worker, with a button that raises the skill. */
export class WorkerSkillListItem extends Component {
	@stored sp_quality!: Sprite;
	@stored sp_icon!: Sprite;
	@stored lb_lv!: Label;
	@stored lb_name!: Label;
	@stored lb_des1!: Label;
	@stored btn_lvup!: Button;
	@stored btn_info!: Button;
	/** Parent of the price, `btn_lvup` and `nd_noup`. */
	@stored nd_btn!: Node;
	@stored nd_unlock!: Node;
	/** Covers `btn_lvup` until the player's level is high enough for raising skills. */
	@stored nd_noup!: Button;
	@stored nd_red!: Node;
	@stored sp_gold!: Sprite;
	@stored lb_gold!: Label;
	/** Flashes after the skill has been raised. */
	@stored nd_light!: Node;

	private skill!: WorkerSkill;
	private worker!: WorkerInfo;
	private index = 0;
	private flash: Tween<Node> | null = null;

	override onEnable(): void {
		// Hides the light until playFlash turns it on, even if the row was disabled in the middle
		// of an earlier flash.
		this.nd_light.active = false;
		this.btn_lvup.on("click", this.OnLvUpClick, this);
		this.nd_noup.on("click", this.OnNoUpClick, this);
		this.btn_info.on("click", this.OnInfoClick, this);
	}

	override onDisable(): void {
		for (const button of [this.btn_lvup, this.nd_noup, this.btn_info]) button.targetOff(this);
	}

	/** Shows a skill. `index` is the skill's position in the worker's list of skills. */
	Show(skill: WorkerSkill, worker: WorkerInfo, index: number): void {
		this.skill = skill;
		this.worker = worker;
		this.index = index;
		this.lb_lv.text = skill.LvStr;
		this.lb_name.text = skill.config.name;
		this.lb_des1.text = skill.getDes();
		CommonHelper.SetSpriteFrame(this.sp_quality, skill.QualityImg);
		CommonHelper.SetSpriteFrame(this.sp_icon, skill.Icon);
		this.nd_unlock.active = !worker.isLock;
		// Here isLock is true for a worker the player owns, despite its name. A worker not yet
		// owned shows nd_unlock without a price, and an owned worker whose skill has no next level
		// shows neither.
		this.nd_btn.active = worker.isLock && skill.hasNext;
		if (this.nd_btn.active) this.showPrice(skill.needGold);
	}

	private showPrice([item, count]: WorkerSkill["needGold"]): void {
		const isEnough = CommonHelper.CheckIsEnoughItem(item, count);
		// SystemISLock returns true once the system is open, also against its name: the cover
		// nd_noup disappears in that case.
		const isOpen = CommonHelper.SystemISLock(EnumSystem.eWorker);
		this.lb_gold.text = Util_String.TransformNumber(count);
		this.lb_gold.node.color = isEnough ? ENOUGH_COLOUR : MISSING_COLOUR;
		CommonHelper.SetSpriteFrame(this.sp_gold, TItem.row(item).icon);
		this.nd_noup.node.active = !isOpen;
		// Needs both conditions. With enough of the item but a closed system, the price keeps its
		// normal colour, yet the cover stays and no red dot appears.
		this.nd_red.active = isEnough && isOpen;
	}

	private async OnLvUpClick(): Promise<void> {
		const { skill, worker, index } = this;
		if (!skill.CanLevleUp) {
			this.offerAd();
			return;
		}
		const hasRisen = await Get(M_Worker).WorkerSkillLevel(worker.id, index);
		// The row may have been disabled during the request. The sound, the flash and the redraw
		// are then skipped, although the skill has been raised.
		if (!hasRisen || !this.isRunning) return;

		BFW.AudioMgr.PlayEffect(EnumAudioUrl.eskillLevle);
		this.playFlash();
		// Uses the fields, because the row may show another skill by now.
		this.Show(this.skill, this.worker, this.index);
	}

	private OnNoUpClick(): void {
		// Checks the price first, so a player who lacks the item gets the ad window even while the
		// system is closed. The toast with the required level appears only if the price could be
		// paid.
		if (!CommonHelper.CheckIsEnoughItem(...this.skill.needGold)) this.offerAd();
		else Managers.FlutterMsgMgr.ShowOneInCenter(`${TSystem.row(EnumSystem.eWorker).unlock_level}级解锁养成`);
	}

	private OnInfoClick(): void {
		Managers.FloatingMgr.Show(EnumPrefabUrl.eFloatingWorkerSkill, this.skill);
	}

	private offerAd(): void {
		BFW.UIMgr.Open(EnumWindowType.eCoinAd, this.skill.needGold[0]);
	}

	private playFlash(): void {
		const { nd_light } = this;
		// Without this, the callback of an earlier flash could hide the light while the new one is
		// still playing.
		this.flash?.stop();
		nd_light.active = true;
		// Restores the start values, because a finished flash leaves the light at y 12 and opacity
		// 60.
		nd_light.y = 25;
		nd_light.opacity = 255;
		this.flash = tween<Node>(nd_light)
			.to(0.5, { y: 12, opacity: 60 })
			.call(() => {
				nd_light.active = false;
			});
		this.flash.start();
	}
}
