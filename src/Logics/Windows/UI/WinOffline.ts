/*
 * Shows the time away and the earnings from the model, and hands the earnings over when the player
 * leaves. Both buttons and the end of the ad lead to `ClickGetReward`, which asks the model for
 * the reward, refreshes the money and closes the window. Only the ad asks for the double amount.
 */
import { showRows } from "@/Components/Other/showRows";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType, TItem } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { M_Offline } from "@/Logics/MVCS/Model/M_Offline";
import type { WinOfflineBehavior } from "../Behavior/WinOfflineBehavior";
import { OfflineRewardItem } from "../Item/OfflineRewardItem";

/**
 * Window that offers the earnings from the time when the game was closed. A tap beside the window also takes the
 * earnings. Otherwise the next start would offer the same earnings again.
 */
@BFW.Decorator.RegisterWindow
export class WinOffline extends BFW_Window<WinOfflineBehavior> {
	protected override mKey: string = EnumWindowType.eOffline;
	protected override mLayerType = EnumWindowLayerType.eSecondUI;
	private mM_Offline!: M_Offline;

	override OnLoad(): void {
		this.mM_Offline = Get(M_Offline);
		// The callback is a property that stays set, so one assignment at load serves each later
		// opening. The taps are registered in `OnRegisterEvent` instead.
		this.Behavior.ADStateComponent_doubleGet.adEndCallback = () => this.ClickGetReward(true);
	}

	override OnOpen(): void {
		const { Label_offlineTime, Label_hint, Label_finish, Node_rewardList, Node_rewardItem } = this.Behavior;
		Label_offlineTime.text = this.mM_Offline.GetOfflineTimeTxt();
		Label_hint.text = this.mM_Offline.GetOfflineMaxHintTxt();
		Label_finish.text = this.mM_Offline.GetOfflineContent();

		const template = Node_rewardItem.getComponent(OfflineRewardItem) as OfflineRewardItem;
		// `Object.entries` turns the keys into strings. A reward of 20 for item 5 becomes the pair
		// "5" and 20, and its row shows X20.
		const rewards = Object.entries(this.mM_Offline.GetRewardContent());
		showRows({ template, parent: Node_rewardList, name: "rewardItem" }, rewards, (row, [id, count]) => {
			row.lb_count.text = `X${count}`;
			CommonHelper.SetSpriteFrame(row.Sprite_rewardItem, TItem.row(id).icon);
		});
	}

	override OnRegisterEvent(): void {
		this.onTap(this.Behavior.Button_get, () => this.ClickGetReward(false));
		this.onTap(this.Behavior.Button_close, () => this.ClickGetReward(false));
	}

	private async ClickGetReward(isDouble: boolean): Promise<void> {
		// The window stays open until the model has answered. The money is refreshed only if the
		// model reports success, but the window closes after either answer.
		if (await this.mM_Offline.GetReaward(isDouble)) Get(C_Global).UpdateMoney();
		this.close();
	}
}
