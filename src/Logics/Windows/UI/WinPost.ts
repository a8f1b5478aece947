import { BFW } from "@/Core/BaseFrameWork/BFW";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumNotice, EnumWindowType } from "@/Datas/TableConfig";
import { Managers } from "@/Logics/Managers/Managers";
import { M_Post } from "@/Logics/MVCS/Model/M_Post";
import { PostCarriageInfo } from "@/Logics/MVCS/Model/PostCarriageInfo";
import type { WinPostBehavior } from "../Behavior/WinPostBehavior";
import { WinPostItem } from "../Item/post/WinPostItem";

/** Window of the post station. Shows the carriages that bring spoils to other cities. */
@BFW.Decorator.RegisterWindow
export class WinPost extends BFW_Window<WinPostBehavior> {
	protected override mKey: string = EnumWindowType.ePost;

	override OnLoad(): void {
		const { ScrollViewLayout_list } = this.Behavior;
		ScrollViewLayout_list.RegisterUpdateItemCb(PostCarriageInfo, WinPostItem, (row, carriage) => row.Show(carriage));
	}

	override OnOpen(): void {
		this.Behavior.ScrollViewLayout_list.ResetData(Get(M_Post).GetPostCarriage());
		this.onTap(this.Behavior.Button_close, this.close);
		Managers.NoticeMgr.RemoveNotice(EnumNotice.ePostBack);
	}

	/** Removes the notice if it came again during the visit, but the player has taken all rewards. */
	override OnClose(): void {
		if (!Get(M_Post).hasReward) Managers.NoticeMgr.RemoveNotice(EnumNotice.ePostBack);
	}
}
