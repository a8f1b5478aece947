/*
 * Shows the market by watching two lists of the model: the cells, and the ids of the spoils with a
 * high price. The watchers are made once at load, switched on at each opening and switched off in
 * `OnUnregisterEvent`. Their callbacks redraw the scroll list and the price cells. Taps on a cell
 * come back with its index, and lead either to a purchase through the controller or to a floating
 * panel that can discard the spoils.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { MVVM } from "@/Core/MVVM/QKL_MVVM";
import { EnumNotice, EnumWindowType } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";
import { Managers } from "@/Logics/Managers/Managers";
import { C_Market } from "@/Logics/MVCS/Control/C_Market";
import { M_Market } from "@/Logics/MVCS/Model/M_Market";
import type { MarketGrid } from "@/Logics/MVCS/Model/MarketGrid";
import type { WinMarketBehavior } from "../Behavior/WinMarketBehavior";
import { Floating_Item_Info_Discarded_Param } from "../Floating/Floating_Item_Info_Discarded";
import { WinMarketGrid } from "../Item/WinMarketGrid";
import { WinMarketHeightPrice } from "../Item/WinMarketHeightPrice";

/** Window of the market. Shows the cells with the player's spoils, and the spoils that have a high price now. */
@BFW.Decorator.RegisterWindow
export class WinMarket extends BFW_Window<WinMarketBehavior> {
	protected override mKey: string = EnumWindowType.eMarket;
	private mM_Market!: M_Market;
	private mC_Market!: C_Market;
	/** Cells of the market. Only watched while the window is open. */
	private mGridList!: MVVM.VM<MarketGrid[]>;
	private mHightPriceTidList!: MVVM.VM<number[]>;
	/**
	 * Collected once at load. Its length limits how many high prices the window can show.
	 */
	private mHeightPriceItemList: WinMarketHeightPrice[] = [];

	override OnLoad(): void {
		const { Node_HightPriceContainer, ScrollViewLayout_GridContainer } = this.Behavior;
		this.mM_Market = Get(M_Market);
		this.mC_Market = Get(C_Market);
		this.mHeightPriceItemList = Node_HightPriceContainer.getComponentsInChildren(WinMarketHeightPrice);
		// The scroll list gets a bare function, so `bind` is needed to keep `this` for the
		// handlers made in `ScrollGridList`.
		ScrollViewLayout_GridContainer.RegisterUpdateItemCb(null, WinMarketGrid, this.ScrollGridList.bind(this));

		this.mGridList = this.mM_Market.showGridList.Copy();
		this.mGridList.BeginBind().AddCallback(this.OnVMGridChange).EndBind(this);
		this.mHightPriceTidList = this.mM_Market.showHeightPriceSpoilsTidList.Copy();
		this.mHightPriceTidList.BeginBind().AddCallback(this.OnVMHeightPriceTipChange).EndBind(this);
	}

	override OnOpen(): void {
		this.showTime();
		this.mGridList.Active(true);
		this.mHightPriceTidList.Active(true);
		this.onTap(this.Behavior.Button_Close, this.close);
		Managers.NoticeMgr.RemoveNotice(EnumNotice.eMarketFull);
	}

	override OnUnregisterEvent(): void {
		this.mGridList.Active(false);
		this.mHightPriceTidList.Active(false);
	}

	/** Removes the notice if the market was full again during the visit, but now has a free cell. */
	override OnClose(): void {
		if (!this.mM_Market.isFullGrid) Managers.NoticeMgr.RemoveNotice(EnumNotice.eMarketFull);
	}

	override OnUpdate(): void {
		// The countdown text has no watcher, so it is read again on each update.
		this.showTime();
	}

	private showTime(): void {
		this.Behavior.Label_HightPriceTimeLimit.text = `限时高价回收  ${this.mM_Market.HeightPriceCountDownStr}`;
	}

	private OnVMGridChange(grids: MarketGrid[]): void {
		this.Behavior.ScrollViewLayout_GridContainer.ResetData(grids);
	}

	private OnVMHeightPriceTipChange(spoils: number[]): void {
		for (const [index, cell] of this.mHeightPriceItemList.entries()) {
			// The id -1 stands for no spoils. With two ids and four cells, the last two cells get
			// -1, which also clears what they showed before. Ids beyond the last cell are not
			// shown.
			cell.Refresh(spoils[index] ?? -1);
			cell.RegisterSpoilsEvent((spoilsTid) => CommonHelper.ShowFloating_ItemInfo(spoilsTid, false));
		}
	}

	private ScrollGridList(row: WinMarketGrid, grid: MarketGrid): void {
		row.Refresh(grid);
		// Both handlers work with the index that the row hands over, and do not hold on to `grid`.
		row.RegisterUnlockEvent((index) => this.unlock(index));
		row.RegisterSpoilsEvent((index) => this.ClickEndSpoilsEvent(index));
	}

	/** Buys the cell, but only if it is the next cell for sale. Otherwise a quick second tap would buy another cell. */
	private unlock(gridIndex: number): void {
		// `UnlockMarketGrid` takes no index, so this comparison is the only link between the
		// tapped cell and the purchase. If cell 6 was just bought and cell 7 is now for sale, a
		// second tap on cell 6 does nothing. Without a cell for sale, the left side is undefined
		// and nothing is bought.
		if (this.mM_Market.needUnlockGrid?.index === gridIndex) this.mC_Market.UnlockMarketGrid();
	}

	private ClickEndSpoilsEvent(gridIndex: number): void {
		// A cell without an item gives undefined, which goes to the panel as it is.
		const itemId = this.mM_Market.gridList[gridIndex].item?.id;
		// Deletes nothing yet. The panel receives this function and decides whether to call it.
		const discard = () => this.mC_Market.DeleteMarketGrid(gridIndex);
		const param = new Floating_Item_Info_Discarded_Param(itemId, discard);
		Managers.FloatingMgr.Show(EnumPrefabUrl.Floating_Item_Info_Discarded, param);
	}
}
