import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumNotice, TBuilding, TItem, TNoticeInfo } from "@/Datas/TableConfig";
import type { Animation } from "@/Engine/Animation/Animation";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { RichText } from "@/Engine/Text/RichText";
import { quadOut, tween } from "@/Engine/Tween/Tween";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { HUD_WINDOWS } from "@/Logics/Defines/hudAndGuideWindows";
import { Managers } from "@/Logics/Managers/Managers";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";
import { playAmbientSound } from "@/Logics/Sounds/playAmbientSound";
import type { NoticeData } from "./NoticeData";

/** Distance that the girl with the notices walks when she appears, in design units. */
const WALK_IN_DISTANCE = 188;

/** Girl on the HUD who shows the notices in a speech bubble. A tap leads the player to the matching window. */
export class NoticeNode extends Component {
	/** Node that receives the taps. */
	@stored nodeBg!: Node;
	@stored spriteIcon!: Sprite;
	@stored lblHint!: RichText;
	/** Speech bubble with its text and icon. */
	@stored hintBg!: Node;
	/** Animation of the child node "moveNode", which holds the girl and the speech bubble. */
	@stored animateNode!: Animation;
	private mNoticeData: NoticeData | null = null;

	override onLoad(): void {
		this.nodeBg.on("touch-end", this.goToTarget, this);
	}

	UpdateNode(notice: NoticeData): void {
		this.mNoticeData = notice;
		engine.touches.ignoreDoubleTap(this.nodeBg);
		const { storeId = 0, itemId = 0 } = notice.param ?? {};
		const { hint, icon } = TNoticeInfo.row(notice.noticeId);
		const isFinish = notice.noticeId === EnumNotice.eBuildStoreFinish;
		const isLack = notice.noticeId === EnumNotice.eLackItem;
		this.lblHint.text = isFinish ? hint.replace("*", `${TBuilding.row(storeId).name}<br/>`) : hint;
		const ownIcon = (isFinish && TBuilding.row(storeId).icon) || (isLack && TItem.row(itemId).icon);
		CommonHelper.SetSpriteFrame(this.spriteIcon, ownIcon || icon);
	}

	/** Plays an animation of the girl. Hides the speech bubble during "npc_show" and "npc_change". */
	PlayAniamte(clip: string): void {
		const isMoving = clip === "npc_show" || clip === "npc_change";
		if (clip === "npc_show") playAmbientSound("news");
		const girl = this.animateNode.node.find("moveNode");
		if (girl) girl.x = clip === "npc_show" ? WALK_IN_DISTANCE : 0;
		engine.tweens.stopAllOf(this.hintBg);
		if (isMoving) this.hintBg.setScale(0);
		else tween(this.hintBg).to(0.15, { scale: 1 }, quadOut).start();
		this.animateNode.stop();
		this.animateNode.play(clip);
	}

	private goToTarget(): void {
		if (!this.mNoticeData) return;

		engine.platform.console.log("跳转界面");
		const { noticeId, param, target = "" } = this.mNoticeData;
		if (noticeId === EnumNotice.eNotEnoughHeroCount) {
			const others = BFW.UIMgr.GetOpeningWindowKeyList().filter((key) => !HUD_WINDOWS.includes(key));
			for (const key of others) BFW.UIMgr.Close(key);
		} else if (noticeId === EnumNotice.eBuildStoreFinish && param) {
			BFW.EventMgr.Emit(EnumGlobalEvent.eGotoBuild, param.storeId);
			Managers.NoticeMgr.RemoveBuildStoreFinishNotice(param.storeId);
		} else if (param?.itemId !== undefined) {
			const { storeId, itemId } = param;
			const staffIndex = Get(M_BuildStore).FindStaffIndexInStore(storeId, itemId);
			BFW.UIMgr.Open(target, { storeId, itemId, staffIndex });
		} else BFW.UIMgr.Open(target, param);
	}
}
