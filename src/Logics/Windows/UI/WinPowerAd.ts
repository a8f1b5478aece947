import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { M_Global } from "@/Logics/MVCS/Model/M_Global";
import type { WinPowerAdBehavior } from "../Behavior/WinPowerAdBehavior";

/** Window that offers power for an ad. Opens when the player wants to call heroes but has no power. */
@BFW.Decorator.RegisterWindow
export class WinPowerAd extends BFW_Window<WinPowerAdBehavior> {
	protected override mKey: string = EnumWindowType.ePowerAd;
	protected override mLayerType = EnumWindowLayerType.eThirdUI;
	/** True if the player has already taken the power since the window opened. */
	private mIsDone = false;

	override OnLoad(): void {
		this.Behavior.ADStateComponent_sure.adEndCallback = () => this.OnAddPower();
	}

	override OnOpen(): void {
		const { PowerAdNum, PowerAdCountStr } = Get(M_Global);
		this.Behavior.Label_power.text = PowerAdNum;
		this.Behavior.Label_count.text = PowerAdCountStr;
		this.mIsDone = false;
		this.onTap(this.Behavior.Button_close, this.close);
	}

	private async OnAddPower(): Promise<void> {
		if (this.mIsDone) return;

		this.mIsDone = true;
		await Get(M_Global).PowerAd();
		this.close();
	}
}
