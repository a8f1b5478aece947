import { EnumTaskType, TBuilding, TMonsterArena, type TNoviceTaskRow } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_BuildStore_Data } from "@/Logics/Managers/NetManager/NetReqResDataStoreStucture";

type Goal = Pick<TNoviceTaskRow, "target_type" | "task_type" | "item_type_args">;
type Lists = readonly (readonly unknown[] | null)[];

/**
 * How much of it the town shows. Some things can be done only once, and a task may have missed them: it came with a later
 * version, or the game was closed in that moment. 0 for what can always be done again.
 */
export function doneForGood({ target_type, task_type, item_type_args }: Goal): number {
	if (task_type === 1) return 0; // counts only from the moment in which its turn comes
	if (target_type === EnumTaskType.eUnlockBuild) return item_type_args.filter(CommonHelper.IsUnlockBuilding).length;
	if (target_type === EnumTaskType.eColosseumExtension) return arenaExtensions();
	return item_type_args.reduce((sum, id) => sum + doneInStore(id, target_type), 0);
}

function doneInStore(id: number, type: EnumTaskType): number {
	const store: StorageData_BuildStore_Data | undefined = NetData.StorageData.buildStore.stores[id];
	if (!store) return 0;

	const { worker_pos_cost, item_post_unlock_cost, customer_pos_cost } = TBuilding.row(id);
	switch (type) {
		case EnumTaskType.eUplevelBuild:
			return store.level > 1 ? store.level : 0;
		case EnumTaskType.eUnlockStaffSlot:
			return paidPlaces([store.staffs], [worker_pos_cost]);
		case EnumTaskType.eUnlockCargoSlot:
			return paidPlaces(store.cargoCounts, item_post_unlock_cost);
		case EnumTaskType.eUnlockHeroSlot:
			return paidPlaces(store.heros, customer_pos_cost);
		case EnumTaskType.eAddStaffToSlot:
			return store.staffs.filter((worker) => worker !== null).length;
		default:
			return 0;
	}
}

/** A place that costs nothing is there from the beginning. */
function paidPlaces(places: Lists, costs: readonly (readonly number[])[]): number {
	return places.reduce(
		(sum, list, seat) => sum + (list?.filter((_, place) => costs[seat]?.[place] > 0).length ?? 0),
		0,
	);
}

/** Each row leads from its capacity to the next. */
function arenaExtensions(): number {
	const { monsterLimitCount } = NetData.StorageData.monster;
	return TMonsterArena.Select(({ id, cost }) => cost.length > 0 && id < monsterLimitCount).length;
}
