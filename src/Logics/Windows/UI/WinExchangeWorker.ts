/*
 * Shows the fragment icon of the worker passed to `OnOpen`, together with the worker's
 * `debris_cost`.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { EnumWindowType } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import type { WinExchangeWorkerBehavior } from "../Behavior/WinExchangeWorkerBehavior";

/** Window with the price of a worker's fragment. Not in use, and its buttons for buying do nothing. */
@BFW.Decorator.RegisterWindow
export class WinExchangeWorker extends BFW_Window<WinExchangeWorkerBehavior> {
	protected override mKey: string = EnumWindowType.eExchangeWorker;
	protected override mLayerType = EnumWindowLayerType.eSecondUI;

	override OnLoad(): void {
		this.onTap(this.Behavior.Button_close, this.close);
	}

	override OnOpen({ config, Debris_Icon }: WorkerInfo): void {
		const { Label_goldcount, Label_pointcount, Sprite_point } = this.Behavior;
		Label_goldcount.text = String(config.debris_cost);
		// The count is fixed at 1, so the cost beside it is the price of a single fragment.
		Label_pointcount.text = "1";
		CommonHelper.SetSpriteFrame(Sprite_point, Debris_Icon);
	}
}
