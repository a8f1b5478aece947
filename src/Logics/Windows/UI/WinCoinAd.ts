/*
 * Offers an amount of one item and pays it out after the ad. The item id passed to `OnOpen`
 * selects the ad type, the offer from `M_Global` and the icon. The ad button stays disabled until
 * its type is set, and is disabled again on closing. After the ad, `OnLookAd` waits for the payout
 * before it refreshes the money display and closes the window.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumAdType, EnumWindowType, TItem } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import type { CoinAdInfo } from "@/Logics/MVCS/Model/CoinAdInfo";
import { M_Global } from "@/Logics/MVCS/Model/M_Global";
import type { WinCoinAdBehavior } from "../Behavior/WinCoinAdBehavior";

/** Window that offers gold, diamonds or jade tokens for an ad. */
@BFW.Decorator.RegisterWindow
export class WinCoinAd extends BFW_Window<WinCoinAdBehavior> {
	protected override mKey: string = EnumWindowType.eCoinAd;
	protected override mLayerType = EnumWindowLayerType.eThirdUI;

	override OnLoad(): void {
		this.Behavior.ADStateComponent_sure.enabled = false;
	}

	override async OnOpen(itemId: number): Promise<void> {
		this.onTap(this.Behavior.Button_close, this.close);
		await this.UpdateUI(itemId);
	}

	/** Disables the ad button. Otherwise the button would report the old ad type when the window opens again. */
	override OnClose(): void {
		this.Behavior.ADStateComponent_sure.enabled = false;
	}

	private async UpdateUI(itemId: number): Promise<void> {
		const { ADStateComponent_sure, Label_count, Label_info, Label_rate, Node_burst, Sprite_icon } = this.Behavior;
		const { eAd_HudGold, eAd_HudCoin } = EnumAdType;
		// The type must be set before the button is enabled in the next step. Diamonds use
		// `eAd_HudGold`, and every other item uses `eAd_HudCoin`.
		ADStateComponent_sure.ad_type = itemId === EnumItemType.eDiamond ? eAd_HudGold : eAd_HudCoin;
		ADStateComponent_sure.enabled = true;
		const adInfo = Get(M_Global).GetCoinAdConfig(itemId);
		// Set anew at each opening, so the payout uses the same offer that the labels show.
		ADStateComponent_sure.adEndCallback = () => this.OnLookAd(adInfo);
		Label_count.text = String(adInfo.count);
		Label_info.text = adInfo.des;
		Label_rate.text = adInfo.RateStr;
		Node_burst.active = adInfo.rate > 0;
		await CommonHelper.SetSpriteFrame(Sprite_icon, TItem.row(itemId).icon);
	}

	private async OnLookAd(adInfo: CoinAdInfo): Promise<void> {
		await Get(M_Global).AdCoin(adInfo);
		Get(C_Global).UpdateMoney();
		this.close();
	}
}
