/*
 * Shows one row for each hero in the town, using a scroll list that asks for its rows by index.
 * `OnLoad` connects the row callback to `mHeroList`. Opening the window, a change of the player
 * level and the refresh event all lead to `UpdateHeroList`, which takes the current list and
 * resets the rows.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import type { HeroInfo } from "@/Logics/MVCS/Model/HeroInfo";
import { M_Game } from "@/Logics/MVCS/Model/M_Game";
import type { WinHeroListBehavior } from "../Behavior/WinHeroListBehavior";
import { HeroListItem } from "../Item/HeroListItem";

/** Window with the list of the heroes in the town. Shows the money and the wishes of each hero. */
@BFW.Decorator.RegisterWindow
export class WinHeroList extends BFW_Window<WinHeroListBehavior> {
	protected override mKey: string = EnumWindowType.eHeroList;
	protected override mLayerType = EnumWindowLayerType.eSecondUI;
	private mHeroList: HeroInfo[] = [];

	override OnLoad(): void {
		const { ScrollViewLayout_List, Button_close } = this.Behavior;
		ScrollViewLayout_List.RegisterUpdateItemCb(HeroListItem, (row, index) => row.Show(this.mHeroList[index]));
		this.onTap(Button_close, this.close);
	}

	override OnOpen(): void {
		this.UpdateHeroList();
		this.onEvent(EnumGlobalEvent.ePlayerLevelChange, this.UpdateHeroList);
		this.onEvent(EnumGlobalEvent.eRefreshWinHeroList, this.UpdateHeroList);
	}

	/**
	 * The array must be replaced before `ResetData`, because the row callback reads
	 * `mHeroList[index]`. With the old array, a longer new list would give `undefined` to the last
	 * rows.
	 */
	private UpdateHeroList(): void {
		this.mHeroList = Get(M_Game).CurHeroList;
		this.Behavior.ScrollViewLayout_List.ResetData(this.mHeroList.length);
	}
}
