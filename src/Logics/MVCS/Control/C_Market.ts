/*
 * Turns the saved market data into the cells and price lists that `M_Market` holds.
 * `InitMarketGridList` must run first, because `RefreshMarketGridList` only changes cells that
 * already exist. The player's actions just send requests and leave the model alone; broadcasts
 * later start the refresh methods, which read the save data again.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { C, Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumBroadcastUrl, EnumHttpUrl, TMarket } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Item } from "@/Logics/Commons/Item";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { M_Market } from "../Model/M_Market";
import { EnumMarketGridState, type MarketGrid } from "../Model/MarketGrid";

/** Control of the market. Keeps `M_Market` up to date, and sends the player's actions to the server. */
export class C_Market extends C {
	private readonly mM_Market = Get(M_Market);

	override OnInitData(): Promise<void> {
		this.InitMarketGridList();
		this.RefreshMarketGridList();
		this.RefreshMarketHightPrice();
		return Promise.resolve();
	}

	override OnRegister(): void {
		BFW.EventMgr.On(EnumBroadcastUrl.eChangeMarketHightPrice, this.OnChangeMarketHightPrice, this);
		BFW.EventMgr.On(EnumBroadcastUrl.eRefreshMarketSpoilsGrid, this.OnRefreshMarketGrid, this);
	}

	override OnUnRegister(): void {
		BFW.EventMgr.OffTarget(this);
	}

	InitMarketGridList(): void {
		// Every table row gets a locked cell. A refresh then changes the state of the cells that
		// it shows, and the rest stay locked.
		this.mM_Market.gridList = TMarket.rows().map(({ id, cost }, index) => ({
			id,
			index,
			item: null,
			unlockCondition: new Item(...cost),
			state: EnumMarketGridState.eLock,
		}));
	}

	OnRefreshMarketGrid(): void {
		this.RefreshMarketGridList();
	}

	OnChangeMarketHightPrice(): void {
		this.RefreshMarketHightPrice();
	}

	/** Buys the next cell. If gold is missing, offers an ad or shows a toast. */
	async UnlockMarketGrid(): Promise<void> {
		const { needUnlockGrid } = this.mM_Market;
		// `needUnlockGrid` is null once every cell has been bought, so there is nothing to pay
		// for.
		if (!needUnlockGrid || !CommonHelper.CheckIsEnoughItem(needUnlockGrid.unlockCondition, true)) return;

		await Managers.NetMgr.Request(EnumHttpUrl.eUnlockMarketGrid);
	}

	/** Throws away the spoils in a cell. */
	async DeleteMarketGrid(gridIndex: number): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eDelectMarketGridSpoils, { gridIndex });
	}

	RefreshMarketGridList(): void {
		const stored = NetData.StorageData.market.gridList;
		const { mM_Market } = this;
		// Shows the bought cells and the next one. With 3 stored cells, 4 are shown: three
		// unlocked and the fourth for sale. If all are bought, the slice simply ends at the last
		// cell. The cells are the same objects as in `gridList`, so changes here reach both lists.
		const shown = mM_Market.gridList.slice(0, stored.length + 1);
		for (const [index, grid] of shown.entries()) {
			// The cell for sale has no stored entry, so the empty object gives it id 0 and
			// therefore no item. A bought cell without spoils ends up the same way.
			const { spoilsTid = 0, spoilsCount } = stored[index] ?? {};
			grid.state = stored[index] ? EnumMarketGridState.eUnlock : EnumMarketGridState.eCanLock;
			grid.item = spoilsTid > 0 ? new Item(spoilsTid, spoilsCount) : null;
		}
		mM_Market.needUnlockGrid = shown.find(isForSale) ?? null;
		mM_Market.showGridList.Value = shown;
		// Spoils fill the cells from the front, so the market is full if the last cell holds spoils.
		this.SendChangeFullStateMsg((stored.at(-1)?.spoilsTid ?? 0) > 0);
	}

	RefreshMarketHightPrice(): void {
		const { highPrice } = NetData.StorageData.market;
		const { mM_Market } = this;
		// Without a current offer, the time becomes 0 and the list becomes empty, which removes
		// the previous offer from the model.
		mM_Market.heightPriceSpoilsFinishTimeStamp = highPrice?.highPriceFinishTimeStamp ?? 0;
		mM_Market.heightPriceSpoilsTidList = highPrice?.highPriceSpoilsTidList ?? [];
		mM_Market.showHeightPriceSpoilsTidList.Value = mM_Market.heightPriceSpoilsTidList;
	}

	SendChangeFullStateMsg(isFull: boolean): void {
		// Refreshes happen often, but listeners hear only about a real change between full and not
		// full.
		if (isFull === this.mM_Market.isFullGrid) return;

		// Stored before the event is sent, so that listeners who read the model see the new value.
		this.mM_Market.isFullGrid = isFull;
		BFW.EventMgr.Emit(EnumGlobalEvent.eUpdateMarketFullState, isFull);
	}
}

function isForSale({ state }: MarketGrid): boolean {
	return state === EnumMarketGridState.eCanLock;
}
