/*
 * Stores the two steps of buying a building in the save data: `StartUnlock` takes the gold and
 * sets the end of the construction, and `UnlockBuild` later marks the building as unlocked. After
 * each load, `OnSyncOver` passes the saved end times through `correctedEnd`.
 */
import { EnumHttpUrl, TBuilding } from "@/Datas/TableConfig";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { correctedEnd } from "../correctedEnd";
import { NetData } from "../NetData";
import type { Req_Build_Unlock } from "../NetReqResDataBuildStucture";
import type { ABS_Res } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { Server_Global } from "./Server_Global";

/** Server logic for buying buildings. The caller must check the price and the construction time. */
export class Server_Build extends ABS_ServerLogic {
	/**
	 * Static, so it needs no instance and reads the save data through `NetData` instead of
	 * `Storage`.
	 */
	static Unlock(buildTid: number): void {
		NetData.StorageData.build.builds[buildTid].unlocks = true;
	}

	override OnSyncOver(): void {
		for (const { id, building_time } of TBuilding.rows()) {
			const build = this.Storage.build.builds[id];
			// The table holds seconds, but time stamps are in milliseconds. Buildings without an
			// end time are skipped.
			if (build.timeStamp) build.timeStamp = correctedEnd(build.timeStamp, building_time * 1000);
		}
	}

	@OnUrl(EnumHttpUrl.eBuildStartUnlock)
	async StartUnlock({ buildTid }: Req_Build_Unlock): Promise<ABS_Res> {
		const { building_time, unlock_cost } = TBuilding.row(buildTid);
		// Only the second entry of `unlock_cost` is used; the price is taken in gold.
		const [, price] = unlock_cost;
		this.Storage.build.builds[buildTid].timeStamp = NetData.TimeStamp + building_time * 1000;
		if (price > 0) Server_Global.ReduceItem(EnumItemType.eGold, price);
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eBuildUnlock)
	async UnlockBuild({ buildTid }: Req_Build_Unlock): Promise<ABS_Res> {
		Server_Build.Unlock(buildTid);
		return { IsSuccess: true };
	}
}
