import { EnumHttpUrl, TBuilding } from "@/Datas/TableConfig";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { NetData } from "../NetData";
import type * as Net from "../NetReqResDataCaveStucture";
import type { ABS_Res } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { Server_Global } from "./Server_Global";
import { Server_Monster } from "./Server_Monster";
import { freeSlots, removeBatchEnd, removeSlot } from "./savedSlots";

/** Fields with the batches of a cave. The first index is the staff seat, and the second index is the cage. */
const BATCHES = ["monsterCounts", "monsterTimeStamps", "monsterIds"] as const;

/** Server logic for the monster caves: their workers, cages, batches of monsters and levels. */
export class Server_BuildCave extends ABS_ServerLogic {
	/** Finishes the batches that became ready while the game was closed. */
	override OnSyncOver(): void {
		for (const cave of Object.values(this.Storage.buildCave.caves)) {
			cave.monsterTimeStamps.forEach((ends, staffIndex) => {
				ends?.forEach((end, index) => {
					if (end !== null && end <= NetData.TimeStamp) this.finishBatch(cave, staffIndex, index);
				});
			});
		}
	}

	@OnUrl(EnumHttpUrl.eCaveGetInitData)
	GetInitData(): ABS_Res {
		this.Storage.buildCave.isStart = true;
		return { IsSuccess: true };
	}

	/** Puts the first worker on a staff seat. The seat starts with the cages that cost nothing. */
	@OnUrl(EnumHttpUrl.eCaveAddStaff)
	AddStaff({ caveId, index, id }: Net.Req_Cave_AddStaff): ABS_Res {
		const cave = this.caveOf(caveId);
		const costs = TBuilding.row(caveId).item_post_unlock_cost[index];
		cave.staffs[index] = id;
		for (const list of BATCHES) cave[list][index] = freeSlots(costs);
		cave.isAutos[index] = freeSlots(costs).map(() => false);
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eCaveDelStaff)
	DelStaff({ caveId, index, monsterId }: Net.Req_Cave_DelStaff): ABS_Res {
		Server_Monster.DeleteFreeMonster(monsterId, this.RemoveStaff(this.caveOf(caveId), index));
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eCaveReplaceStaff)
	ReplaceStaff({ caveId, index, id, monsterId }: Net.Req_Cave_ReplaceStaff): ABS_Res {
		const cave = this.caveOf(caveId);
		Server_Monster.DeleteFreeMonster(monsterId, this.RemoveStaff(cave, index));
		cave.staffs[index] = id;
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eCaveUnlockStaff)
	UnlockStaff({ caveId }: Net.Req_Cave_UnlockStaff): ABS_Res {
		const { staffs } = this.caveOf(caveId);
		Server_Global.ReduceItem(EnumItemType.eGold, TBuilding.row(caveId).worker_pos_cost[staffs.length]);
		staffs.push(null);
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eCaveAddMonster)
	AddMonster({ caveId, staffIndex, index, ...batch }: Net.Req_Cave_AddMonster): ABS_Res {
		const cave = this.caveOf(caveId);
		cave.monsterCounts[staffIndex][index] = batch.count;
		cave.monsterTimeStamps[staffIndex][index] = batch.timeStamp;
		cave.monsterIds[staffIndex][index] = batch.monsterId;
		cave.isAutos[staffIndex][index] = batch.isAuto;
		return { IsSuccess: true };
	}

	/** Marks a batch as ready and adds its monsters to the player's free monsters. */
	@OnUrl(EnumHttpUrl.eCaveProductCargo)
	ProductMonster({ caveId, staffIndex, index, count, monsterId }: Net.Req_Cave_ProductMonster): ABS_Res {
		const cave = this.caveOf(caveId);
		cave.monsterCounts[staffIndex][index] = count;
		cave.monsterTimeStamps[staffIndex][index] = null;
		Server_Monster.AddFreeMonster(monsterId, count);
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eCaveDelMonster)
	DelMonster({ caveId, staffIndex, index, monsterId, product_time, isDel }: Net.Req_Cave_DelMonster): ABS_Res {
		const cave = this.caveOf(caveId);
		if (isDel) Server_Monster.DeleteFreeMonster(monsterId, cave.monsterCounts[staffIndex][index] ?? 0);
		removeSlot(cave.monsterCounts[staffIndex], index);
		removeSlot(cave.monsterIds[staffIndex], index);
		removeSlot(cave.isAutos[staffIndex], index, false);
		removeBatchEnd(cave.monsterTimeStamps[staffIndex], index, { time: product_time, now: NetData.TimeStamp });
		return { IsSuccess: true };
	}

	/** Moves one monster of a batch to the arena. Refuses the request if no monster is left or the arena is full. */
	@OnUrl(EnumHttpUrl.eCaveSellMonster)
	SellMonster({ caveId, staffIndex, index, monsterId }: Net.Req_Cave_SellMonster): ABS_Res {
		const counts = this.caveOf(caveId).monsterCounts[staffIndex];
		const count = counts?.[index];
		if (!count || !Server_Monster.PutInMonster(monsterId)) return { IsSuccess: false };

		counts[index] = count - 1;
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eCaveUnlockMonster)
	UnlockMonster({ caveId, staffIndex }: Net.Req_Cave_UnlockMonster): ABS_Res {
		const cave = this.caveOf(caveId);
		const costs = TBuilding.row(caveId).item_post_unlock_cost[staffIndex];
		Server_Global.ReduceItem(EnumItemType.eGold, costs[cave.monsterCounts[staffIndex].length]);
		for (const list of BATCHES) cave[list][staffIndex].push(null);
		cave.isAutos[staffIndex].push(false);
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eCaveAddExp)
	AddExp({ caveId, exp, level, addExp }: Net.Req_Cave_AddExp): ABS_Res {
		const cave = this.caveOf(caveId);
		cave.exp = exp;
		cave.level = level;
		Server_Global.AddItem(EnumItemType.eExp, addExp);
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eCaveChangeAutoSign)
	ChangeAutoSign({ caveId, staffIndex, monsterIndex, isAuto }: Net.Req_Cave_ChangeAutoSign): ABS_Res {
		this.caveOf(caveId).isAutos[staffIndex][monsterIndex] = isAuto;
		return { IsSuccess: true };
	}

	/**
	 * Removes the worker from a staff seat and empties the worker's cages. Returns the number of monsters that were in
	 * these cages, caught or not.
	 */
	private RemoveStaff(cave: Net.StorageData_BuildCave_Data, index: number): number {
		const counts = cave.monsterCounts[index] ?? [];
		const sum = counts.reduce<number>((total, count) => total + (count ?? 0), 0);
		for (const list of BATCHES) cave[list][index]?.fill(null);
		cave.isAutos[index]?.fill(false);
		cave.staffs[index] = null;
		return sum;
	}

	private finishBatch(cave: Net.StorageData_BuildCave_Data, staffIndex: number, index: number): void {
		cave.monsterTimeStamps[staffIndex][index] = null;
		Server_Monster.AddFreeMonster(cave.monsterIds[staffIndex][index], cave.monsterCounts[staffIndex][index] ?? 0);
	}

	private caveOf(id: number): Net.StorageData_BuildCave_Data {
		return this.Storage.buildCave.caves[id];
	}
}
