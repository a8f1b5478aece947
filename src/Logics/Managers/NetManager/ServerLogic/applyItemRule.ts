import { BFW } from "@/Core/BaseFrameWork/BFW";
import { TAchievementLevelInfo, TWorker } from "@/Datas/TableConfig";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { NetData } from "../NetData";
import { Server_Global } from "./Server_Global";
import { Server_Worker } from "./Server_Worker";

/** Range of the item ids of worker cards. The card of a worker has the id 3000 + worker id. */
const WORKER_CARDS = { above: 3000, below: 4000 };

/** Applies the special rule of an item, if there is one. Must be called after each change of the item's count. */
export function applyItemRule(id: number): void {
	const { itemDict } = NetData.StorageData.global;
	if (id === EnumItemType.eExp) itemDict[id] = Math.trunc(itemDict[id] ?? 0);
	else if (id === EnumItemType.ePower) Server_Global.CheckPower();
	else if (id === EnumItemType.eAchiveExp) CheckAchiveExp(itemDict);
	else if (id > WORKER_CARDS.above && id < WORKER_CARDS.below) CheckWorkerItem(itemDict, id);
}

/** Uses all cards of a worker. A card hires the worker, or turns into fragments if the worker is already hired. */
function CheckWorkerItem(itemDict: Record<number, number>, cardId: number): void {
	const { workers } = NetData.StorageData.workersInfo;
	const workerId = cardId - WORKER_CARDS.above;
	const row = TWorker.getConfig(workerId);
	if (!row) return;

	for (let cards = itemDict[cardId] ?? 0; cards > 0; cards--) {
		if (workers[workerId]) {
			itemDict[row.debris_item_id] = (itemDict[row.debris_item_id] ?? 0) + row.debris;
			continue;
		}
		workers[workerId] = Server_Worker.AddWorker(row);
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eGetWorkerReward, workerId);
	}
	itemDict[cardId] = 0;
}

/** Uses the player's badges as experience of the hero statue. Raises the statue by at most one level. */
function CheckAchiveExp(itemDict: Record<number, number>): void {
	const { achievement } = NetData.StorageData;
	const need = TAchievementLevelInfo.getConfig(achievement.level)?.exp ?? 0;
	const held = itemDict[EnumItemType.eAchiveExp] ?? 0;
	if (need > 0 && held >= need && TAchievementLevelInfo.getConfig(achievement.level + 1)) {
		itemDict[EnumItemType.eAchiveExp] = held - need;
		achievement.level++;
	}
	achievement.exp = itemDict[EnumItemType.eAchiveExp] ?? 0;
}
