/*
 * Fills one cell from a recharge entry; a tap sends the entry's id to the shop model, then draws
 * the entry again and refreshes the diamond display. Show must run before a tap, because the
 * handler reads the entry stored there.
 */
import type { Button } from "@/Components/Button/Button";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { M_Shop } from "@/Logics/MVCS/Model/M_Shop";
import type { ShopRechargeInfo } from "@/Logics/MVCS/Model/ShopRechargeInfo";

/** Cell for diamonds that cost real money. Never shown, because the shop offers no such purchase. */
export class ShopRechargeItem extends Component {
	@stored lb_price!: Label;
	@stored lb_persent!: Label;
	@stored lb_persent_count!: Label;
	@stored lb_reward!: Label;
	@stored sp_icon!: Sprite;
	@stored btn_recharge!: Button;
	private data!: ShopRechargeInfo;

	override onLoad(): void {
		this.btn_recharge.on("click", this.recharge, this);
	}

	Show(info: ShopRechargeInfo): void {
		this.data = info;
		const { config, hasRecharge, RateStr, Persent } = info;
		this.lb_reward.text = `${config.reward_num}个元宝`;
		// While hasRecharge is false, the label promises double; after that it shows the rate, so
		// a RateStr of 10 reads "赠送10%".
		this.lb_persent.text = hasRecharge ? `赠送${RateStr}%` : "双倍";
		this.lb_persent_count.text = `+${Persent}`;
		this.lb_price.text = `￥${config.rmb}`;
		CommonHelper.SetSpriteFrame(this.sp_icon, config.icon);
	}

	private async recharge(): Promise<void> {
		await Get(M_Shop).Recharge(this.data.id);
		// Draws the entry again so that a changed hasRecharge switches the label. If the request
		// throws, neither this nor the diamond update runs.
		this.Show(this.data);
		Get(C_Global).UpdateDiamond();
	}
}
