import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { Toggle } from "@/Engine/Controls/Toggle";
import { Managers } from "@/Logics/Managers/Managers";
import { M_Setting } from "@/Logics/MVCS/Model/M_Setting";
import { EnumLanguageType } from "@/mains/Scripts/Define_Launch";
import type { WinLanguageBehavior } from "../Behavior/WinLanguageBehavior";

/** Window for choosing the language. The choice is saved, but all texts are still Chinese. */
@BFW.Decorator.RegisterWindow
export class WinLanguage extends BFW_Window<WinLanguageBehavior> {
	protected override mKey: string = EnumWindowType.eLanguage;
	protected override mLayerType = EnumWindowLayerType.eThirdUI;

	/** Listens for taps on the rows. The order of the rows is the order of `EnumLanguageType`. */
	override OnLoad(): void {
		this.Behavior.Node_tgl.children.forEach((row, language) => {
			row.on("toggle", () => this.choose(language), this);
		});
	}

	override OnOpen(): void {
		const { Node_tgl, Button_close } = this.Behavior;
		const chosen = Node_tgl.children[Get(M_Setting).Language]?.getComponent(Toggle);
		if (chosen) chosen.isOn = true;
		this.onTap(Button_close, this.close);
	}

	private choose(language: EnumLanguageType): void {
		Get(M_Setting).SetLanguage(language);
		if (language !== EnumLanguageType.eCN) Managers.FlutterMsgMgr.ShowOneInCenter("目前只有简体中文，敬请期待！");
	}
}
