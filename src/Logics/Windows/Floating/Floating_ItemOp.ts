import type { Button } from "@/Components/Button/Button";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { stored } from "@/Engine/Prefab/stored";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { ABS_Floating } from "@/Logics/Managers/FloatingManager/ABS_Floating";
import { Managers } from "@/Logics/Managers/Managers";

/**
 * Actions of the menu's buttons. `funRepeat` starts automatic production, `funUnRepeat` stops it. One of the two is
 * null.
 */
export interface FloatItemOpParam {
	funDetail: () => void;
	funDel: () => void;
	funRepeat: (() => void) | null;
	funUnRepeat: (() => void) | null;
	/**
	 * Store and staff seat that sell the goods. The menu closes when a batch of this seat is sold out. Both are null for
	 * a cave.
	 */
	storeId: number | null;
	staffIndex: number | null;
}

/**
 * Floating menu for a batch of goods or monsters. Shows details, deletes the batch, or turns its automatic production
 * on or off.
 */
export class Floating_ItemOp extends ABS_Floating<FloatItemOpParam> {
	@stored btn_detail!: Button;
	@stored btn_del!: Button;
	@stored btn_repeat!: Button;
	@stored ssf_repeat!: StateSpriteFrame;
	@stored lb_repeat!: Label;
	@stored nd_repeat_flash!: Node;
	/** Hand of the guide that points at `btn_repeat`. */
	@stored nd_hand!: Node;

	private mInfo!: FloatItemOpParam;

	override onLoad(): void {
		this.btn_detail.on("click", () => this.mInfo.funDetail());
		this.btn_del.on("click", () => this.mInfo.funDel());
		this.btn_repeat.on("click", () => (this.mInfo.funUnRepeat ?? this.mInfo.funRepeat)?.());
	}

	override OnShowBeforeAction(param: FloatItemOpParam): void {
		this.mInfo = param;
		const canStart = param.funRepeat !== null;
		this.ssf_repeat.state = canStart ? "active" : "idle";
		this.lb_repeat.text = canStart ? "自动生产" : "取消自动";
		this.nd_repeat_flash.active = canStart;
		this.nd_hand.active = canStart && Managers.GuideMgr.IsSubGuiding;
		BFW.EventMgr.On(EnumGlobalEvent.eBuildStoreSellCargoEnd, this.BuildSellCargoEnd, this);
	}

	override OnHideBeforeAction(): void {
		BFW.EventMgr.OffTarget(this);
	}

	private BuildSellCargoEnd(storeId: number, staffIndex: number): void {
		if (storeId === this.mInfo.storeId && staffIndex === this.mInfo.staffIndex) Managers.FloatingMgr.Hide(this);
	}
}
