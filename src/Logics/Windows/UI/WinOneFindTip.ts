import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { C_Game } from "@/Logics/MVCS/Control/C_Game";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import type { WinOneFindTipBehavior } from "../Behavior/WinOneFindTipBehavior";

/** Before the power fills the town at one tap: how much it takes, and how many heroes it brings. */
@BFW.Decorator.RegisterWindow
export class WinOneFindTip extends BFW_Window<WinOneFindTipBehavior> {
	protected override mKey: string = EnumWindowType.eOneFindTip;
	protected override mLayerType = EnumWindowLayerType.eThirdUI;
	/** With two gaps, as the prefab has it. */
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

	/** Once, however fast the player taps. */
	private find(): void {
		this.EndListeners();
		Get(C_Game).FindHeroByAllPower();
		this.close();
	}
}
