import { BUTTON_OUTLINES } from "@/Components/Pieces/colours";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { EnumWindowType } from "@/Datas/TableConfig";
import type { WinTipBehavior } from "../Behavior/WinTipBehavior";

type Call = (() => void) | null;

/** Texts for the window `WinTip`, and functions for the answers of the player. */
export class WinTipParams {
	constructor(
		readonly tip: string,
		readonly sureCall?: Call,
		readonly sureTip?: string | null,
		readonly title?: string | null,
		readonly isDoubleBtn = false,
		readonly cancelCall?: Call,
		readonly cancelTip?: string | null,
		/** Red text below `tip`. */
		readonly errTip?: string | null,
		/** True if the confirm button contains a price in diamonds. The button then also shows a diamond. */
		readonly hasIcon = false,
	) {}
}

const BESIDE_CANCEL = -166;

/** Window that asks the player a question or shows a message. */
@BFW.Decorator.RegisterWindow
export class WinTip extends BFW_Window<WinTipBehavior> {
	protected override mKey: string = EnumWindowType.eTip;
	protected override mLayerType = EnumWindowLayerType.eThirdUI;

	override OnOpen(params: WinTipParams): void {
		const { Label_title, Label_tip, Label_errtip, Label_suretip, Label_canceltip } = this.Behavior;
		Label_title.text = params.title || "提示";
		Label_tip.text = params.tip;
		Label_errtip.text = params.errTip || "";
		Label_suretip.text = params.sureTip || "确认";
		Label_canceltip.text = params.cancelTip || "取消";

		const { Node_sure, Node_cancel, Node_sure_Icon, StateSpriteFrame_sure, Button_sure, Button_cancel, Button_close } =
			this.Behavior;
		Node_sure.x = params.isDoubleBtn ? BESIDE_CANCEL : 0;
		Node_cancel.active = params.isDoubleBtn;
		Node_sure_Icon.active = params.hasIcon;
		const colour = params.hasIcon ? "gold" : "green";
		StateSpriteFrame_sure.state = colour;
		Label_suretip.outline = { width: 3.6, color: BUTTON_OUTLINES[colour] };

		this.onTap(Button_sure, () => this.answer(params.sureCall));
		this.onTap(Button_cancel, () => this.answer(params.cancelCall));
		this.onTap(Button_close, this.close);
	}

	/** Calls the function of the tapped button and closes the window. Further taps are ignored. */
	private answer(call?: Call): void {
		this.EndListeners();
		try {
			call?.();
		} finally {
			this.close();
		}
	}
}
