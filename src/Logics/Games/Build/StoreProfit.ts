import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumConfig } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { emitEach } from "@/Logics/Commons/emitEach";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";

/** Gold that a store has earned, but the player has not received yet. A timer collects the gold automatically. */
export class StoreProfit {
	private gold = 0;
	/** Timer of the next automatic collection. Null while there is no gold to collect. */
	private mCollectProfit: number | null = null;

	constructor(private readonly storeId: number) {}

	get Gold(): number {
		return this.gold;
	}

	set Gold(gold: number) {
		this.gold = gold;
		if (gold > 0 && this.mCollectProfit === null) {
			const delay = CommonHelper.GetTableConfig(EnumConfig.auto_get_coin_cd) * 1000;
			this.mCollectProfit = engine.timers.setTimeout(() => this.collect(), delay);
		}
		Get(M_BuildStore).UpdateProfit(this.storeId);
	}

	/** Stops the timer and sets the gold back to 0. */
	Clear(): void {
		engine.timers.clear(this.mCollectProfit);
		this.mCollectProfit = null;
		this.Gold = 0;
	}

	private collect(): void {
		this.mCollectProfit = null;
		Get(M_BuildStore).CollectProfit(this.storeId);
		emitEach(EnumGlobalEvent.eBuildStoreCollectProfit, this.storeId);
	}
}
