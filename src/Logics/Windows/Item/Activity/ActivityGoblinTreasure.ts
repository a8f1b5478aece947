/*
 * Draws a bundle from a single config row and uses one button for two jobs. Before the purchase,
 * the button sends the unlock request, shows the rewards and redraws the page. After it, the
 * button leads to the chest window. The page keeps no record of the purchase itself but reads it
 * from the chest model each time.
 */
import type { Button } from "@/Components/Button/Button";
import type { ButtonColours } from "@/Components/Other/ButtonColours";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumHttpUrl, EnumWindowType, TActivityTreasure, type TActivityTreasureRow } from "@/Datas/TableConfig";
import { stored } from "@/Engine/Prefab/stored";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";
import { Managers } from "@/Logics/Managers/Managers";
import { M_TaskBox } from "@/Logics/MVCS/Model/M_TaskBox";
import { ActivityChild } from "./ActivityChild";

/**
 * Page that sells items and lets the player open two chests at the same time. Not in use: the activity opens only 9999
 * days after registration.
 */
export class ActivityGoblinTreasure extends ActivityChild {
	@stored lb_title!: Label;
	@stored btn_box_detail!: Button;
	@stored btn_buy!: Button;
	@stored look_buy!: ButtonColours;
	/** Stamps that are shown after the player has bought the bundle. */
	@stored nd_buy_show!: Node;

	override onLoad(): void {
		this.btn_box_detail.on("click", this.OnClickDetail, this);
		this.btn_buy.on("click", this.OnClickBuy, this);
	}

	override Show(): void {
		const { gift_bag_name, price } = this.mConfig;
		this.lb_title.text = gift_bag_name;
		this.nd_buy_show.active = this.isBought;
		// The preview of the rewards can be opened only until the bundle is bought.
		this.btn_box_detail.Interactable = !this.isBought;
		if (this.isBought) this.look_buy.Show("blue", "前往开启宝箱");
		else this.look_buy.Show("gold", `￥${price} 购买`);
	}

	private get mConfig(): TActivityTreasureRow {
		return TActivityTreasure.row(1);
	}

	private get rewards(): Item[] {
		return CommonHelper.ChangeToItemList(this.mConfig.reward);
	}

	/**
	 * The additional seat in the chest model counts as the proof of purchase. The texts, the
	 * stamps and the action of the button all depend on it.
	 */
	private get isBought(): boolean {
		return Get(M_TaskBox).isUnlockAdditionalSeat;
	}

	private OnClickDetail(): void {
		BFW.UIMgr.Open(EnumWindowType.eRewardPreview, this.rewards);
	}

	private async OnClickBuy(): Promise<void> {
		if (this.isBought) {
			// Closes the activity window first, so the chest window does not open on top of it.
			BFW.UIMgr.Close(EnumWindowType.eActivity);
			BFW.UIMgr.Open(EnumWindowType.eTaskBox);
			return;
		}
		const { IsSuccess } = await Managers.NetMgr.Request(EnumHttpUrl.eTaskBoxUnlockBoxSeat);
		// After a failed request, no reward is shown and the page stays as it was.
		if (!IsSuccess) return;

		Managers.FlutterMsgMgr.ShowSequenceRewardItem(this.rewards);
		// Comes before `Show`, because `Show` reads `isBought` from this model.
		Get(M_TaskBox).OnInitData();
		this.Show();
	}
}
