import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumConfig, EnumWindowType } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { Managers } from "@/Logics/Managers/Managers";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { M_Global } from "@/Logics/MVCS/Model/M_Global";
import type { WinAdGoldBehavior } from "../Behavior/WinAdGoldBehavior";

/** Window that offers gold for an ad to a player who has too little gold for a purchase. */
@BFW.Decorator.RegisterWindow
export class WinAdGold extends BFW_Window<WinAdGoldBehavior> {
	protected override mKey: string = EnumWindowType.eAdGold;
	protected override mLayerType = EnumWindowLayerType.eThirdUI;
	private gold = 0;

	override OnLoad(): void {
		this.Behavior.ADStateComponent_sure.adEndCallback = () => this.AdCallBack();
	}

	/** `missing` is the amount of gold that the player lacks. */
	override OnOpen(missing: number): void {
		this.gold = this.CalaGold(missing);
		this.Behavior.Label_num.text = `X${this.gold}`;
		this.onTap(this.Behavior.Button_close, this.close);
		this.onTap(this.Behavior.Button_cancel, this.close);
	}

	/** Returns the gold for the ad: the missing amount, but within the limits for the player's level. */
	private CalaGold(missing: number): number {
		const setting = CommonHelper.GetTableConfig;
		const bases = setting(EnumConfig.ad_coin_coe_for_level);
		const base = bases[Get(M_Global).Lv.lv - 1] ?? bases[bases.length - 1];
		const least = base * setting(EnumConfig.ad_coin_min_coe);
		const most = base * setting(EnumConfig.ad_coin_max_coe);
		return Math.round(Math.min(Math.max(missing, least), most));
	}

	private async AdCallBack(): Promise<void> {
		const reward = CommonHelper.ChangeToItemList([EnumItemType.eGold, this.gold]);
		await Get(M_Global).AdGold(this.gold);
		Get(C_Global).UpdateMoney();
		Managers.FlutterMsgMgr.ShowSequenceRewardItem(reward);
		this.close();
	}
}
