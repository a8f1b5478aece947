/*
 * Stores the spoils that heroes sell in a list of cells, pays gold for them, and picks some kinds
 * that bring more gold for a limited time. The cells are part of the save, while
 * `RunData.spoilsDic` holds the total of each kind. It is rebuilt from the cells at sync, and
 * later changes of spoils must update both. The market opens either at sync or when the player
 * reaches its level. Both ways create the free cells, and a timer then renews the high prices.
 * Clients hear of changes through broadcasts.
 */
import {
	EnumBroadcastUrl,
	EnumBuild,
	EnumConfig,
	EnumHttpUrl,
	TBuilding,
	TItem,
	TMarket,
	TMarketHeightPrice,
} from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Item } from "@/Logics/Commons/Item";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { Managers } from "@/Logics/Managers/Managers";
import { Util_Random } from "@/Utils/Util_Random";
import { correctedEnd } from "../correctedEnd";
import { NetData } from "../NetData";
import { StorageData_Market_GridInfo } from "../NetDataStructure";
import type { ABS_Res, Req_DeleteMarketSpoils } from "../NetReqResDataStucture";
import { SimulationServerCore } from "../SimulationServerCore";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { EnumServerMsg } from "./EnumServerMsg";
import { Server_Global } from "./Server_Global";

/**
 * Server logic for the market, where heroes sell their spoils. Other code must use `AddSpoils` and `ReduceSpoils` to
 * change the stored spoils.
 */
export class Server_Market extends ABS_ServerLogic {
	/**
	 * Puts spoils into the market, and gives the player gold for them. Spoils without room in the market are lost.
	 * Returns the gold.
	 */
	static AddSpoils(spoilsTid: number, count: number): Item[] {
		const { gridList, highPrice } = NetData.StorageData.market;
		const size = CommonHelper.GetTableConfig(EnumConfig.market_overlap_num);
		let left = count;
		for (const grid of gridList) {
			// A cell has room if it is empty or already holds the same kind. With a size of 5, a
			// cell with 4 scales has room for 1 more scale, and for 0 drops.
			const room = !grid.spoilsTid || grid.spoilsTid === spoilsTid ? size - grid.spoilsCount : 0;
			const added = Math.min(left, room);
			// Also skips the remaining cells once nothing is left. Otherwise an empty cell would
			// be marked with this kind while holding no units.
			if (added <= 0) continue;

			grid.spoilsTid = spoilsTid;
			grid.spoilsCount += added;
			left -= added;
		}
		// Only stored units are paid: if 4 are sold and 2 fit, the player gets gold for 2.
		const bought = count - left;
		changeTotal(spoilsTid, bought);

		const hasHighPrice = highPrice.highPriceSpoilsTidList.includes(spoilsTid);
		const factor = hasHighPrice ? CommonHelper.GetTableConfig(EnumConfig.market_sale_coe) : 1;
		const gold = new Item(EnumItemType.eGold, TItem.row(spoilsTid).price * factor * bought);
		Server_Global.AddItem(gold);
		broadcastGrids();
		return [gold];
	}

	/** Removes spoils from the market. If the market has too few, removes nothing and logs an error. */
	static ReduceSpoils(spoilsTid: number, count: number): void {
		// Checked before any cell changes, so that spoils are removed completely or not at all.
		if (!CommonHelper.IsEnoughSpoils(spoilsTid, count)) {
			engine.platform.console.error(`战利品<${spoilsTid}>数量不足`);
			return;
		}
		const { gridList } = NetData.StorageData.market;
		let left = count;
		// Goes backwards because `emptyGrid` moves the cell to the end and shifts the later cells
		// down by one. Those have been visited already, whereas a forward loop would skip the cell
		// that moves into position `i`.
		for (let i = gridList.length - 1; i >= 0 && left > 0; i--) {
			const grid = gridList[i];
			if (grid.spoilsTid !== spoilsTid) continue;

			const taken = Math.min(left, grid.spoilsCount);
			grid.spoilsCount -= taken;
			left -= taken;
			if (grid.spoilsCount === 0) emptyGrid(i);
		}
		changeTotal(spoilsTid, -count);
		broadcastGrids();
	}

	override OnInit(): void {
		this.ListerFromServer(EnumServerMsg.ePlayerUpgrade, this.openOnLevel);
	}

	override OnSyncOver(): void {
		const { gridList, highPrice } = this.Storage.market;
		if (isOpen()) {
			if (gridList.length === 0) this.createFreeGrids();
			// Must come before the comparison below. Without it, a clock that was set back would
			// keep the old high prices for much too long.
			highPrice.highPriceFinishTimeStamp = correctedEnd(highPrice.highPriceFinishTimeStamp, highPricePeriod());
			// False if a newer version of the game has saved spoils that this version does not know.
			const isKnown = highPrice.highPriceSpoilsTidList.every((id) => TItem.getConfig(id));
			if (!isKnown || highPrice.highPriceFinishTimeStamp < NetData.TimeStamp) this.changeHighPrice();
		}
		// Starts from an empty record, so that the totals come from the cells alone and nothing is
		// counted twice.
		this.RunData.spoilsDic = {};
		for (const { spoilsTid, spoilsCount } of gridList) if (spoilsTid) changeTotal(spoilsTid, spoilsCount);
	}

	override OnLateSyncOver(): void {
		if (isOpen()) this.watchHighPrice();
	}

	@OnUrl(EnumHttpUrl.eUnlockMarketGrid)
	UnlockMarketGrid(): ABS_Res {
		const { gridList } = this.Storage.market;
		// Cells are numbered from 1 in the table, so with 3 cells the next one is row 4. No row
		// means that there are no more cells to buy.
		const next = TMarket.getConfig(gridList.length + 1);
		if (!next || !Server_Global.CheckItem(...next.cost)) return { IsSuccess: false };

		Server_Global.ReduceItem(...next.cost);
		gridList.push(new StorageData_Market_GridInfo());
		broadcastGrids();
		return { IsSuccess: true };
	}

	/** Throws away all spoils in a cell. */
	@OnUrl(EnumHttpUrl.eDelectMarketGridSpoils)
	DelectMarketGridSpoils({ gridIndex }: Req_DeleteMarketSpoils): ABS_Res {
		const grid = this.Storage.market.gridList[gridIndex];
		if (!grid) return { IsSuccess: false };

		// Must run before `emptyGrid`, which sets the kind and the count to 0.
		if (grid.spoilsTid) changeTotal(grid.spoilsTid, -grid.spoilsCount);
		emptyGrid(gridIndex);
		broadcastGrids();
		return { IsSuccess: true };
	}

	private openOnLevel(): void {
		// Later level-ups also arrive here. The check for existing cells keeps them from adding
		// free cells again or starting a second timer.
		if (!isOpen() || this.Storage.market.gridList.length > 0) return;

		this.createFreeGrids();
		this.changeHighPrice();
		this.watchHighPrice();
	}

	private createFreeGrids(): void {
		for (const { cost } of TMarket.rows()) {
			// The free cells are the rows before the first one with a price. `UnlockMarketGrid`
			// continues from there by the length of the list.
			if (cost[1] !== 0) break;
			this.Storage.market.gridList.push(new StorageData_Market_GridInfo());
		}
		broadcastGrids();
	}

	private watchHighPrice(): void {
		Managers.TimerMgr.SetIntervalInGame_s(() => {
			if (this.Storage.market.highPrice.highPriceFinishTimeStamp <= NetData.TimeStamp) this.changeHighPrice();
		}, 1);
	}

	/** Chooses new spoils with a high price. These spoils come from the player's open caves. */
	private changeHighPrice(): void {
		const { highPrice } = this.Storage.market;
		const rows = TMarketHeightPrice.Select(({ building_id, building_level }) =>
			CommonHelper.IsBuildingReachLevel(building_id, building_level),
		);
		// Shuffling and then cutting picks random rows without picking a row twice. If fewer rows
		// are eligible than wanted, all of them are chosen.
		const chosen = Util_Random.ShuffleInPlace(rows).slice(
			0,
			CommonHelper.GetTableConfig(EnumConfig.market_sale_item_num),
		);
		highPrice.highPriceSpoilsTidList = chosen.map(({ item_id }) => item_id);
		// The new period counts from now and not from the old end, so time spent away does not
		// shorten it.
		highPrice.highPriceFinishTimeStamp = NetData.TimeStamp + highPricePeriod();
		SimulationServerCore.BroadcastToClient(EnumBroadcastUrl.eChangeMarketHightPrice);
	}
}

function isOpen(): boolean {
	return CommonHelper.IsPlayerReachLevel(TBuilding.row(EnumBuild.eShiChang).unlock_level);
}

function highPricePeriod(): number {
	// The table has seconds and the time stamps have milliseconds: 7200 becomes 7,200,000.
	return CommonHelper.GetTableConfig(EnumConfig.market_sale_time) * 1000;
}

/** Empties a cell and moves it to the end of the list, so that cells with spoils stay in front. */
function emptyGrid(index: number): void {
	const { gridList } = NetData.StorageData.market;
	// The same cell object goes back into the list, so the number of bought cells stays the same.
	const [grid] = gridList.splice(index, 1);
	grid.spoilsTid = 0;
	grid.spoilsCount = 0;
	gridList.push(grid);
}

function changeTotal(spoilsTid: number, change: number): void {
	// A kind that was not stored before has no entry yet and counts as 0.
	const { spoilsDic } = NetData.RunData;
	spoilsDic[spoilsTid] = (spoilsDic[spoilsTid] ?? 0) + change;
}

function broadcastGrids(): void {
	SimulationServerCore.BroadcastToClient(EnumBroadcastUrl.eRefreshMarketSpoilsGrid);
}
