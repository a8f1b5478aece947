import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { C_Game } from "@/Logics/MVCS/Control/C_Game";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import type { WinOneFindTipBehavior } from "../Behavior/WinOneFindTipBehavior";

/** Window that asks before the player spends power to fill the town with heroes. */
@BFW.Decorator.RegisterWindow
export class WinOneFindTip extends BFW_Window<WinOneFindTipBehavior> {
	protected override mKey: string = EnumWindowType.eOneFindTip;
	protected override mLayerType = EnumWindowLayerType.eThirdUI;
	/** Text from the prefab. Contains `%s` twice: for the power, and for the number of heroes. */
	private tip = "";

	override OnLoad(): void {
		this.tip = this.Behavior.RichText_tip.text;
	}

	override OnOpen(): void {
		const [power, heroes] = Get(C_Global).GetOneFindeNumber();
		this.Behavior.RichText_tip.text = this.tip.replace("%s", power).replace("%s", heroes);
		this.onTap(this.Behavior.Button_close, this.close);
		this.onTap(this.Behavior.Button_sure, this.find);
	}

	/** Spends the power and calls the heroes. Further taps are ignored. */
	private find(): void {
		this.EndListeners();
		Get(C_Game).FindHeroByAllPower();
		this.close();
	}
}
