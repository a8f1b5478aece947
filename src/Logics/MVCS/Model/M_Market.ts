import { M } from "@/Core/MVVM/MVCS/MVCS";
import { MVVM } from "@/Core/MVVM/QKL_MVVM";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { Util_Time } from "@/Utils/Util_Time";
import type { MarketGrid } from "./MarketGrid";

/** Data for the market window. `C_Market` keeps this data up to date. */
export class M_Market extends M {
	/** All cells of the market, one for each row of `TMarket`. */
	gridList: MarketGrid[] = [];
	heightPriceSpoilsTidList: number[] = [];
	heightPriceSpoilsFinishTimeStamp = 0;
	/** Cells in the window: the player's cells, and the next cell that can be bought, if there is one. */
	readonly showGridList = new MVVM.VM<MarketGrid[]>([]);
	readonly showHeightPriceSpoilsTidList = new MVVM.VM<number[]>([]);
	/** Next cell that can be bought. Null if the player owns all cells. */
	needUnlockGrid: MarketGrid | null = null;
	/** True if all cells of the player hold spoils. */
	isFullGrid = false;

	/** Time until other spoils get the high price, such as "01:23:45". */
	get HeightPriceCountDownStr(): string {
		return Util_Time.TimeStampToFormatTimeStr_Hour(NetData.TimeStamp, this.heightPriceSpoilsFinishTimeStamp);
	}
}
