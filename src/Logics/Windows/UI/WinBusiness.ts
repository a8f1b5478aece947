import { showRows } from "@/Components/Other/showRows";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumBroadcastUrl, EnumNotice, EnumWindowType } from "@/Datas/TableConfig";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { Managers } from "@/Logics/Managers/Managers";
import { M_Business } from "@/Logics/MVCS/Model/M_Business";
import type { WinBusinessBehavior } from "../Behavior/WinBusinessBehavior";

/**
 * Window of the travelling trader. Shows which spoils the trader wants to buy, and how much gold the player gets for
 * them.
 */
@BFW.Decorator.RegisterWindow
export class WinBusiness extends BFW_Window<WinBusinessBehavior> {
	protected override mKey: string = EnumWindowType.eBusiness;
	protected override mLayerType = EnumWindowLayerType.eThirdUI;
	private mM_Business!: M_Business;

	override OnLoad(): void {
		this.mM_Business = Get(M_Business);
		this.Behavior.ADStateComponent_ad.adEndCallback = () => this.mM_Business.Sell(1);
	}

	override OnOpen(): void {
		this.UpdateList();
		this.UpdatePrice();
		this.UpdateTime();
		this.onTap(this.Behavior.Button_close, this.close);
		this.onTap(this.Behavior.Button_sell, () => this.mM_Business.Sell(0));
		this.onEvent(EnumGlobalEvent.eUpdateBusiness, this.UpdateBussiness);
		this.onEvent(EnumBroadcastUrl.eRefreshMarketSpoilsGrid, this.updateStock);
		Managers.NoticeMgr.RemoveNotice(EnumNotice.eShowRecycling);
	}

	override OnUpdate(): void {
		this.UpdateTime();
	}

	/** Closes the window if the trader has left. */
	private UpdateBussiness(): void {
		if (!this.mM_Business.IsComeIn) this.close();
	}

	/** Updates the list when heroes sell spoils to the market. After a sale to the trader, the list stays as it was. */
	private updateStock(): void {
		if (this.mM_Business.IsComeIn) this.UpdateList();
	}

	private UpdateList(): void {
		const { Button_sell, Button_ad, Node_Layout: parent, WinBusinessItem_prefab: template } = this.Behavior;
		const canSell = this.mM_Business.GetCanSell();
		Button_sell.Interactable = canSell;
		Button_ad.Interactable = canSell;
		showRows({ template, parent, name: "spoils" }, this.mM_Business.Spoils, (cell, wish) => cell.Show(wish));
	}

	private UpdatePrice(): void {
		const { Label_price1, Label_price2, Label_rate } = this.Behavior;
		Label_price1.text = `+${this.mM_Business.GetSellReward()}`;
		Label_price2.text = `+${this.mM_Business.GetSellReward(true)}`;
		Label_rate.text = `收益X${this.mM_Business.ad_rate}`;
	}

	private UpdateTime(): void {
		this.Behavior.Label_time.text = this.mM_Business.TimeStr;
	}
}
