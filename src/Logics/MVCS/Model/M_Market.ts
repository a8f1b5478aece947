import { M } from "@/Core/MVVM/MVCS/MVCS";
import { MVVM } from "@/Core/MVVM/QKL_MVVM";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { Util_Time } from "@/Utils/Util_Time";
import type { MarketGrid } from "./MarketGrid";

/** What the market's window shows. Its control keeps it as the server has it. */
export class M_Market extends M {
	/** One for each row of the table. */
	gridList: MarketGrid[] = [];
	heightPriceSpoilsTidList: number[] = [];
	heightPriceSpoilsFinishTimeStamp = 0;
	/** The player's, and the next one that can be bought. */
	readonly showGridList = new MVVM.VM<MarketGrid[]>([]);
	readonly showHeightPriceSpoilsTidList = new MVVM.VM<number[]>([]);
	/** The next one that can be bought. */
	needUnlockGrid: MarketGrid | null = null;
	/** There are spoils in every grid. */
	isFullGrid = false;

	/** Until other spoils are dear: "01:23:45" */
	get HeightPriceCountDownStr(): string {
		return Util_Time.TimeStampToFormatTimeStr_Hour(NetData.TimeStamp, this.heightPriceSpoilsFinishTimeStamp);
	}
}
