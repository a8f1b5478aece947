/*
 * Shows how many fragments of one worker an ad gives, and hands them out when the ad ends. The
 * worker's quality determines the number, and the worker's fragment item supplies the icon.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType, TItem, TWorker } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { C_Worker } from "@/Logics/MVCS/Control/C_Worker";
import { M_Worker } from "@/Logics/MVCS/Model/M_Worker";
import type { WinDebrisAdBehavior } from "../Behavior/WinDebrisAdBehavior";

/** Window that offers fragments of a worker for an ad. */
@BFW.Decorator.RegisterWindow
export class WinDebrisAd extends BFW_Window<WinDebrisAdBehavior> {
	protected override mKey: string = EnumWindowType.eDebrisAd;
	protected override mLayerType = EnumWindowLayerType.eThirdFixedUI;

	override OnLoad(): void {
		this.onTap(this.Behavior.Button_close, this.close);
	}

	override OnOpen(workerId: number): void {
		// Replaced at each opening, so that the reward goes to the worker shown now and not to an
		// earlier one.
		this.Behavior.ADStateComponent_sure.adEndCallback = () => this.OnAdEnd(workerId);
		const { quality, debris_item_id } = TWorker.row(workerId);
		this.Behavior.Label_count.text = String(CommonHelper.GetDebrisAdCount(quality));
		CommonHelper.SetSpriteFrame(this.Behavior.Sprite_icon, TItem.row(debris_item_id).icon);
	}

	private async OnAdEnd(workerId: number): Promise<void> {
		// The exchange must finish before the window closes and `CheckHasReward` runs, so that the
		// check comes after the new fragments were requested.
		await Get(M_Worker).ExchangeWorkerPoint(workerId, 1);
		this.close();
		Get(C_Worker).CheckHasReward();
	}
}
