/*
 * Shows a gift in one of three states: not paid, ready to take, or taken. `Show` does all the
 * drawing from the model, and also runs at the first-charge event and after a reward request.
 */
import type { Button } from "@/Components/Button/Button";
import type { ButtonColours } from "@/Components/Other/ButtonColours";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { stored } from "@/Engine/Prefab/stored";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { M_FirstCharge } from "@/Logics/MVCS/Model/M_FirstCharge";
import { ActivityChild } from "./ActivityChild";
import type { GiftItems } from "./GiftItems";

/**
 * Page with the gift for the player's first payment. Not in use: the activity opens only 9999 days after registration.
 */
export class ActivityFirstCharge extends ActivityChild {
	@stored nd_ly_props!: GiftItems;
	@stored lb_gift_title!: Label;
	@stored btn_goto!: Button;
	@stored look_goto!: ButtonColours;
	@stored sp_red_point!: Node;

	override onLoad(): void {
		this.btn_goto.on("click", this.OnClickGoto, this);
		BFW.EventMgr.On(EnumGlobalEvent.ePlayerFirstCharge, this.Show, this);
	}

	override onDestroy(): void {
		// Without this, the event would still call `Show` on a destroyed page.
		BFW.EventMgr.OffTarget(this);
	}

	override Show(): void {
		const { isCharge, isGet, config, reward } = this.mM_FirstCharge;
		this.lb_gift_title.text = `礼包价值${config.price}元!`;
		this.sp_red_point.active = isCharge && !isGet;
		// Payment is tested first, so `isGet` only matters for a player who has paid.
		if (!isCharge) this.look_goto.Show("gold", "前往充值");
		else if (isGet) this.look_goto.Show("grey", "已领取");
		else this.look_goto.Show("green", "领取");
		this.nd_ly_props.Show(reward);
	}

	private get mM_FirstCharge(): M_FirstCharge {
		return Get(M_FirstCharge);
	}

	private async OnClickGoto(): Promise<void> {
		const { isCharge, isGet } = this.mM_FirstCharge;
		// Goes on only if the gift is paid for and not yet taken.
		if (!isCharge || isGet) return;

		// `Show` reads the model again, so it has to wait until the request has ended.
		await this.mM_FirstCharge.GetReward();
		Get(C_Global).UpdateMoney();
		this.Show();
	}
}
