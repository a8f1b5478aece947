/*
 * Fills the customer service window from the configured links each time it opens. Two QQ and two
 * WeChat accounts become text labels, and each service can also have a picture with its code.
 * Parts that are not configured do not stop the window from opening.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { EnumWindowType } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { configuredLinks } from "@/Logics/Defines/configuredLinks";
import type { WinKefuBehavior } from "../Behavior/WinKefuBehavior";

/** Window with the accounts of the customer service. */
@BFW.Decorator.RegisterWindow
export class WinKefu extends BFW_Window<WinKefuBehavior> {
	protected override mKey: string = EnumWindowType.eKefu;
	protected override mLayerType = EnumWindowLayerType.eThirdUI;

	override OnOpen(): void {
		const { Sprite_qq_er, Sprite_weix_er, Label_qq1, Label_qq2, Label_weix1, Label_weix2 } = this.Behavior;
		const { qq, weix } = configuredLinks();
		const accounts = [
			{ label: Label_qq1, name: "客服1", account: qq.accounts[0] },
			{ label: Label_qq2, name: "客服2", account: qq.accounts[1] },
			{ label: Label_weix1, name: "客服1", account: weix.accounts[0] },
			{ label: Label_weix2, name: "客服2", account: weix.accounts[1] },
		];
		// A missing account gets a placeholder instead of `undefined`, for example `客服2：暂未开通` if
		// just one account is configured.
		for (const { label, name, account } of accounts) label.text = `${name}：${account ?? "暂未开通"}`;
		// Without a configured code, the sprite keeps the picture that it already has.
		if (qq.code) CommonHelper.SetSpriteFrame(Sprite_qq_er, qq.code);
		if (weix.code) CommonHelper.SetSpriteFrame(Sprite_weix_er, weix.code);
		this.onTap(this.Behavior.Button_close, this.close);
	}
}
