/*
 * Fills the window from the `TBuilding` row of one building and starts its construction after a
 * tap. `OnOpen` stores the building id first, because `showTerms` and `OnUnlockClick` read it from
 * the field. A single flag, whether the player is below `unlock_level`, chooses the terms on
 * display and switches the confirm button.
 */
import { INK } from "@/Components/Pieces/colours";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { type EnumBuild, EnumWindowType, TBuilding } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { M_Build } from "@/Logics/MVCS/Model/M_Build";
import { Util_String } from "@/Utils/Util_String";
import type { WinBuildUnlockBehavior } from "../Behavior/WinBuildUnlockBehavior";

export class WinBuildUnlockOpenParam {
	constructor(readonly buildTid: EnumBuild) {}
}

/**
 * Window of a building that is not open yet. Shows the price and the construction time, or the required player level.
 */
@BFW.Decorator.RegisterWindow
export class WinBuildUnlock extends BFW_Window<WinBuildUnlockBehavior> {
	protected override mKey: string = EnumWindowType.eBuildUnlock;
	protected override mLayerType = EnumWindowLayerType.eThirdFixedUI;
	private mBuildTid!: EnumBuild;

	override async OnOpen({ buildTid }: WinBuildUnlockOpenParam): Promise<void> {
		this.mBuildTid = buildTid;
		const { name, desc, icon, lock_build_icon, unlock_level } = TBuilding.row(buildTid);
		const { Label_title, Label_lb_desc, StateSpriteFrame_nd_bg, Sprite_sp_build } = this.Behavior;
		Label_title.text = name;
		Label_lb_desc.text = desc;
		// A row without a `lock_build_icon` gets the state "normal".
		StateSpriteFrame_nd_bg.state = lock_build_icon || "normal";
		this.showTerms(!CommonHelper.IsPlayerReachLevel(unlock_level));

		this.onTap(this.Behavior.Button_btn_close, this.close);
		this.onTap(this.Behavior.Button_btn_sure, this.OnUnlockClick);
		// The icon comes last, so the texts, the terms and the tap handlers are in place before
		// the wait for it begins.
		await CommonHelper.SetSpriteFrame(Sprite_sp_build, icon);
	}

	private showTerms(isTooEarly: boolean): void {
		const { unlock_level, unlock_cost, building_time } = TBuilding.row(this.mBuildTid);
		const { Node_sp_money, Label_lb_cost, Node_nd_build_time, Label_lb_time, Button_btn_sure } = this.Behavior;
		Node_sp_money.active = !isTooEarly;
		// The label may still be red from a price that was too high.
		if (isTooEarly) Label_lb_cost.node.color = INK;
		Label_lb_cost.text = isTooEarly ? `${unlock_level}级解锁` : Util_String.TransformNumber(unlock_cost[1]);
		Node_nd_build_time.active = !isTooEarly;
		Label_lb_time.text = timeText(building_time);
		// `OnUnlockClick` does not check the level itself. It relies on this switch.
		Button_btn_sure.Interactable = !isTooEarly;
	}

	private OnUnlockClick(): void {
		Get(M_Build).StartUnlockBuild(this.mBuildTid);
		this.close();
	}
}

function timeText(seconds: number): string {
	// Below 60 the seconds appear as they are. From 60 on they are rounded to the nearest minute:
	// 89 gives 1分钟 and 90 gives 2分钟.
	return seconds < 60 ? `${seconds}秒` : `${Math.round(seconds / 60)}分钟`;
}
